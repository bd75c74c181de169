import { queryOptions } from '@tanstack/react-query';

import type { Api } from '@/core/server/api';

import type { ReceivedMessage } from './message';

export const pageSize = 15;
export const pollInterval = 30_000;

interface LoadedMessages {
  /** When the newest page was asked for. */
  askedAt: number;
  /** Newest first, without a gap. */
  messages: ReceivedMessage[];
  isAtBeginning: boolean;
}

/**
 * The conversation as far as it is loaded. Each fetch brings the newest page. Older messages stay, unless some between them and that page
 * could be missing. `requests` is imported late, to keep the schemas of the messages out of the code for the first screen.
 */
export const loadedMessages = (api: Api, userId: number) =>
  queryOptions({
    queryKey: ['messages', userId],
    queryFn: async ({ client, queryKey }): Promise<LoadedMessages> => {
      const { getChatMessages } = await import('./requests');
      const askedAt = Date.now();
      const page = await getChatMessages(api, userId, { limit: pageSize });
      const held = client.getQueryData<LoadedMessages>(queryKey);
      const oldest = page.at(-1)?.id;
      const joint = held?.messages.findIndex(({ id }) => id === oldest) ?? -1;
      if (!held || joint === -1) return { askedAt, messages: page, isAtBeginning: page.length === 0 };
      return { ...held, askedAt, messages: [...page, ...held.messages.slice(joint + 1)] };
    },
    retry: false,
  });

/** Marks a message and all before it as read. The next fetch does so only for the newest page. */
export const readUpTo =
  (latest: ReceivedMessage, userId: number) =>
  (held?: LoadedMessages): LoadedMessages | undefined =>
    held && {
      ...held,
      messages: held.messages.map(message =>
        message.id <= latest.id && isUnread(message, userId) ? { ...message, read_at: new Date().toISOString() } : message,
      ),
    };

export const isUnread = (message: ReceivedMessage, userId: number) => message.read_at === null && message.to.id === userId;
