import { useState } from 'react';

import { ForScreenReaders } from '@/design-system/content/ForScreenReaders';
import { LiveMessage } from '@/design-system/content/LiveMessage';
import { Body } from '@/design-system/typography/Body';

import type { ChatMessage } from './message';

/** Reads out what the physiotherapist writes while the chat is open. The list itself would also read out older messages as they are drawn. */
export function NewMessages({ messages, userId }: { messages: readonly ChatMessage[]; userId: number }) {
  const received = messages.filter(({ to }) => to.id === userId);
  const newestId = received[0]?.id ?? 0;
  const [told, setTold] = useState<{ newestId: number; news: ChatMessage[] }>({ newestId, news: [] });
  if (newestId > told.newestId) setTold({ newestId, news: received.filter(({ id }) => id > told.newestId).reverse() });

  return (
    <ForScreenReaders>
      <LiveMessage>
        {told.news.map(({ id, from, body }) =>
          body ? (
            <Body key={id}>{`${from.first_name}: ${body}`}</Body>
          ) : (
            <Body key={id} translate="TRANSLATION.NEW_MESSAGES" translateParams={{ count: 1 }} />
          ),
        )}
      </LiveMessage>
    </ForScreenReaders>
  );
}
