import type { Unsubscribe } from '../types';

export interface VoiceLine {
  /** Keeps the token with which `connect` opens the line. */
  prepare(token: string): Promise<void>;
  /** What the phone's own call screen and call notice call the app. */
  setSystemCallName(name: string): Promise<void>;
  /** Resolves once the call is connected, or has ended before that. Rejects when it cannot be connected. */
  connect(conference: string): Promise<void>;
  disconnect(): void;
  /** May be called before the call is connected, and holds until it ends. */
  setMuted(muted: boolean): void;
  /** Calls the listener once after every `disconnect`, even if nothing was connected, and whenever the call ends from outside. */
  onEnded(listener: () => void): Unsubscribe;
}
