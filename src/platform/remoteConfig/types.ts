export interface RemoteConfig {
  start(): Promise<void>;
  /** False: nothing new. Rejects after 3 s, since the start of the app waits for it. */
  fetchAndActivate(): Promise<boolean>;
  /** An absent entry, or one with the source "static", means that the service holds no value. */
  values(): Record<string, { source: string; text: string }>;
}
