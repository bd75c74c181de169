export interface Device {
  /** Three numbers, such as "3.21.0". */
  readonly version: string;
  readonly buildNumber: string;
  /** As installed; tells the component-catalogue build apart. */
  readonly applicationName: string;
  /** With an underscore, "sv_SE"; null when unreadable. */
  localeIdentifier(): string | null;
  uses24HourClock(): boolean;
  uniqueId(): Promise<string>;
  /** Since the process, or the last restart, began. */
  msSinceStart(): number;
  accessibility(): Promise<Accessibility>;
}

export interface Accessibility {
  screenReader: boolean;
  reduceMotion: boolean;
  ios?: { boldText: boolean; grayscale: boolean; invertColors: boolean; reduceTransparency: boolean };
}
