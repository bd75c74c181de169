export interface CustomerMessaging {
  changeUser(id: string): void;
  setPushSubscription(state: 'optedin'): void;
  logEvent(name: string, properties?: Record<string, string | number>): void;
}
