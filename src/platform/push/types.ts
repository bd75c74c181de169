import type { Unsubscribe } from '../types';

export interface PushMessage {
  id: string;
  data: Record<string, string>;
}

export interface Push {
  /** Whether messages really arrive on this device. */
  isRegistered(): Promise<boolean>;
  getToken(): Promise<string>;
  /** Messages to this address arrive nowhere from then on. The next `getToken` brings a new one; until then no change is told. */
  deleteToken(): Promise<void>;
  onTokenChange(listener: () => void): Unsubscribe;
  /** Messages that come while the app is in front. */
  onMessage(listener: (message: PushMessage) => void): Unsubscribe;
  /** Messages that the patient tapped, the one that launched the app included; each comes once. */
  onOpened(listener: (message: PushMessage) => void): Unsubscribe;
}
