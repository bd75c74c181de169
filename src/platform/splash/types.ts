export interface Splash {
  /** Resolves when the start picture covers the app. */
  show(): Promise<void>;
  hide(options: { fade: boolean }): void;
}
