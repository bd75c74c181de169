import { useMemo, useState } from 'react';

import { useUser } from '@/core/user/useUser';

import type { ChatMessage, ReceivedMessage } from './message';

export interface SentMessage {
  to: number;
  body: string;
  /** The newest message that the chat held before this one was sent. Infinity: it was not loaded yet. */
  after: number;
}
type Sent = SentMessage & { at: number };

/**
 * The sent messages that are not yet among the patient's own loaded ones. Even a page that was asked for before a message was sent may
 * contain it, if the answer took long. Of two messages with the same text it may contain only the first.
 *
 * @param sent oldest first
 * @param own newest first
 */
export function notLoaded(sent: readonly Sent[], own: readonly Pick<ReceivedMessage, 'id' | 'body'>[], askedAt: number) {
  const found = new Set<number>();
  return sent.filter(({ after, body, at }) => {
    const same = own.filter(message => message.id > after && message.body === body && !found.has(message.id)).at(-1);
    if (same) found.add(same.id);
    return !same && at > askedAt;
  });
}

/** What the patient has sent and the loaded messages do not hold yet. Newest first. */
export function useSentMessages(loaded: readonly ReceivedMessage[], askedAt = 0) {
  const user = useUser();
  const [sent, setSent] = useState<Sent[]>([]);

  const messages = useMemo(() => {
    const person = { avatar: null, first_name: '', last_name: '', preferred_name: '' };
    const own = loaded.filter(({ from }) => from.id === user.id);
    return notLoaded(sent, own, askedAt)
      .reverse()
      .map(({ to, body, at }): ChatMessage => ({
        id: -at, // the server's are positive
        type: 'text',
        body,
        created_at: new Date(at).toISOString(),
        read_at: null,
        from: { ...person, id: user.id },
        to: { ...person, id: to },
      }));
  }, [sent, askedAt, loaded, user.id]);

  return {
    messages,
    /** Changes with each message that is sent. */
    lastSentAt: sent.at(-1)?.at,
    add: (message: SentMessage) => setSent(earlier => [...earlier, { ...message, at: Date.now() }]),
  };
}
