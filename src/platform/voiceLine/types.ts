import type { Unsubscribe } from '../types';

export interface VoiceLine {
  /** Keeps the token with which `connect` opens the line. */
  prepare(token: string): Promise<void>;
  /** What the iPhone's own call screen calls the app. */
  setSystemCallName(name: string): Promise<void>;
  connect(conference: string): Promise<void>;
  disconnect(): void;
  /** Holds for the life of the connection, also before it stands. */
  setMuted(muted: boolean): void;
  /** Comes once after every `disconnect`, also when nothing was connected, and after every end from outside. */
  onEnded(listener: () => void): Unsubscribe;
}
