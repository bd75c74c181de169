export interface AnalyticsClient {
  /** At once and never empty. Phones begin with a new one, and read the stored one a moment later. */
  anonymousId(): string;
  /** Told when the id may have changed. */
  onAnonymousId(listener: () => void): void;
  identify(userId: string, traits: object): void;
  alias(newId: string): void;
  screen(name: string, properties: object): void;
  track(name: string, properties: object): void;
  reset(): void;
}
