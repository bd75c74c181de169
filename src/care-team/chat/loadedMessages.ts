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
 * The conversation as far as it is loaded. Each fetch brings its newest page; what lies before that stays, unless something between
 * the two could be missing. The messages' schemas are fetched with it, not with the app's first screen.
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

/** Whoever has read a message has read those before it, of which only the newest are fetched again. */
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
