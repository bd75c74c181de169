import { namedContext, useRequiredContext } from '@/core/root/contexts';
import { useSelfCareContext } from '@/core/subscriptions/selfCareContext';

export interface Conversation {
  /** What the server counts; 0 until it has answered. */
  unreadMessageCount: number;
  /** Marks the newest unread message as read, and with it all before it. */
  readLatestUnreadMessage(): Promise<void>;
  /** Asks for the newest messages. */
  getConversation(): Promise<unknown>;
  /** A consultation is paid of which the service has not heard yet. */
  isConsultationAwaited: boolean;
}

export const ConversationContext = namedContext<Conversation | null>('ConversationContext', null);

/** The chat with the physiotherapist. */
export const useConversation = () => useRequiredContext(ConversationContext);

/**
 * A consultation or guided care is paid, and the service will open the chat as soon as it hears of it. No consultation is sold
 * meanwhile.
 */
export function useIsChatOpening(): boolean {
  const { isConsultationAwaited } = useConversation();
  const { isChatAwaited } = useSelfCareContext();
  return isConsultationAwaited || isChatAwaited;
}
