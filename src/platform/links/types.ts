import type { Unsubscribe } from '../types';

export interface Links {
  /** False, not a failure, when no app takes the address. Rejects when the system cannot tell. */
  canOpen(address: string): Promise<boolean>;
  /** Resolves when the system has taken the address; rejects otherwise, and for every kind of address that is not allowed. */
  open(address: string): Promise<void>;
  /** The app's page in the system settings. */
  openSettings(): Promise<void>;
  /** The newest link: the one that started the app, or one that has arrived since. The same answer until it is forgotten. */
  newestLink(): Promise<string | null>;
  forgetNewestLink(): void;
  /** Links that arrive while the app runs. */
  onLink(listener: (address: string) => void): Unsubscribe;
}
