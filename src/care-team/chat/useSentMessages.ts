import { useMemo, useState } from 'react';

import { useUser } from '@/core/user/useUser';

import type { ChatMessage, ReceivedMessage } from './message';

export interface SentMessage {
  to: number;
  body: string;
  /** The newest message that the chat held before this one was sent. */
  after: number;
}

/** What the patient has sent and the loaded messages do not hold yet. Newest first. */
export function useSentMessages(loaded: readonly ReceivedMessage[], askedAt = 0) {
  const user = useUser();
  const [sent, setSent] = useState<(SentMessage & { at: number })[]>([]);

  const messages = useMemo(() => {
    const person = { avatar: null, first_name: '', last_name: '', preferred_name: '' };
    // A page that was asked for earlier may hold it too, if its answer took longer.
    const isLoaded = ({ after, body }: SentMessage) =>
      loaded.some(message => message.id > after && message.from.id === user.id && message.body === body);
    return sent
      .filter(message => message.at > askedAt && !isLoaded(message))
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
    lastSentAt: sent[0]?.at,
    add: (message: SentMessage) => setSent(earlier => [{ ...message, at: Date.now() }, ...earlier]),
  };
}
