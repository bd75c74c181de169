export interface Conversation {
  unreadMessageCount: number;
  readLatestUnreadMessage(): Promise<void>;
  getConversation(): Promise<void>;
}

const silent: Conversation = { unreadMessageCount: 0, readLatestUnreadMessage: async () => {}, getConversation: async () => {} };

/** The chat with the physiotherapist. Until it is there, nothing is unread. */
export const useConversation = (): Conversation => silent;
