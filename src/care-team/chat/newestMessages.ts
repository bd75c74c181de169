import { queryOptions } from '@tanstack/react-query';

import type { Api } from '@/core/server/api';

import type { ReceivedMessage } from './message';

export const pageSize = 15;
export const pollInterval = 30_000;

/** The newest page of the conversation. The messages' schemas are fetched with it, not with the app's first screen. */
export const newestMessages = (api: Api, userId: number) =>
  queryOptions({
    queryKey: ['messages', userId],
    queryFn: async () => {
      const { getChatMessages } = await import('./requests');
      const askedAt = Date.now();
      return { askedAt, messages: await getChatMessages(api, userId, { limit: pageSize }) };
    },
    retry: false,
  });

export const isUnread = (message: ReceivedMessage, userId: number) => message.read_at === null && message.to.id === userId;
