import { namedContext, useRequiredContext } from '@/core/root/contexts';

export interface Conversation {
  /** What the server counts; 0 until it has answered. */
  unreadMessageCount: number;
  /** Marks the newest unread message as read, and with it all before it. */
  readLatestUnreadMessage(): Promise<void>;
  /** Asks for the newest messages. */
  getConversation(): Promise<unknown>;
  /** A consultation is paid, and the service will open the chat as soon as it hears of it. Nothing more is sold meanwhile. */
  isOpening: boolean;
}

export const ConversationContext = namedContext<Conversation | null>('ConversationContext', null);

/** The chat with the physiotherapist. */
export const useConversation = () => useRequiredContext(ConversationContext);
