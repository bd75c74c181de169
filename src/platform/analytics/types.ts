export interface AnalyticsClient {
  /** At once and never empty. */
  anonymousId(): string;
  identify(userId: string, traits: object): void;
  alias(newId: string): void;
  screen(name: string, properties: object): void;
  track(name: string, properties: object): void;
  reset(): void;
}
