import { useMemo, useState } from 'react';

import { useUser } from '@/core/user/useUser';

import type { ChatMessage } from './message';

/** What the patient has sent and no page from the server can hold yet: it was not asked for since. Newest first. */
export function useSentMessages(askedAt = 0) {
  const user = useUser();
  const [sent, setSent] = useState<{ to: number; body: string; at: number }[]>([]);

  const messages = useMemo(() => {
    const person = { avatar: null, first_name: '', last_name: '', preferred_name: '' };
    return sent
      .filter(({ at }) => at > askedAt)
      .map(({ to, body, at }): ChatMessage => ({
        id: -at, // the server's are positive
        type: 'text',
        body,
        created_at: new Date(at).toISOString(),
        read_at: null,
        from: { ...person, id: user.id },
        to: { ...person, id: to },
      }));
  }, [sent, askedAt, user.id]);

  return { messages, add: (message: { to: number; body: string }) => setSent(earlier => [{ ...message, at: Date.now() }, ...earlier]) };
}
