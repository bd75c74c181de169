export interface CallChannel {
  id: string;
  name: string;
  sound: string;
}

export interface Notifications {
  /** Never asks for permission. */
  start(): void;
  /** Android only. Of a channel that exists it changes the name, never the sound. */
  createCallChannel(channel: CallChannel): Promise<void>;
  clearDelivered(): void;
  setBadge(count: number): void;
}
