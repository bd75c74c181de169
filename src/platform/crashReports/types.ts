export type Severity = 'debug' | 'info' | 'warning' | 'error' | 'fatal';

export interface Breadcrumb {
  category: string;
  message: string;
  level?: Severity;
  data?: Record<string, unknown>;
  type: string;
}

export interface CrashReports {
  /** `clean` takes secrets out of everything that is recorded from then on. */
  start(options: { environment: 'production' | 'staging'; clean: <T>(value: T) => T }): void;
  breadcrumb(crumb: Breadcrumb): void;
  capture(error: unknown, level?: Severity): void;
  setUser(user: { id: string; email?: string }): void;
  setTag(name: string, value: string): void;
  /** The developers' crash test. */
  crashNatively(): void;
}
