import type { Unsubscribe } from '../types';

export interface VoiceLine {
  /** Keeps the token with which `connect` opens the line. */
  prepare(token: string): Promise<void>;
  /** What the phone's own call screen and call notice call the app. */
  setSystemCallName(name: string): Promise<void>;
  /** Settles when the call stands, or has ended before; rejects when it cannot be connected. */
  connect(conference: string): Promise<void>;
  disconnect(): void;
  /** Holds for the life of the connection, also before it stands. */
  setMuted(muted: boolean): void;
  /** Comes once after every `disconnect`, also when nothing was connected, and after every end from outside. */
  onEnded(listener: () => void): Unsubscribe;
}
