export interface CallChannel {
  id: string;
  name: string;
  sound: string;
}

export interface Notifications {
  /** Never asks for permission. */
  start(): void;
  /** Android only; it never changes a channel that exists, name and sound included. */
  createCallChannel(channel: CallChannel): Promise<void>;
  clearDelivered(): void;
  setBadge(count: number): void;
}
