export interface Updates {
  /** Looks for a new script at each return to the foreground; it is installed at the next restart. */
  start(): void;
  /** Throws all memory away: nothing of one patient reaches the next. A browser waits until the page can be loaded again. */
  restart(): Promise<void>;
  /** Null: the script that came with the store build. */
  current(): Promise<RunningUpdate | null>;
}

export interface RunningUpdate {
  appVersion: string;
  label: string;
  newerWaiting: boolean;
}
