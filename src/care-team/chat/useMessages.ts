import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { useApi } from '@/core/server/useApi';
import { useUser } from '@/core/user/useUser';

import type { ChatMessage } from './message';
import { isUnread, newestMessages, pageSize } from './newestMessages';
import { getChatMessages } from './requests';

const none: ChatMessage[] = [];

/**
 * The conversation as far as it is loaded, newest first. Older pages belong to the newest page that they continue: once that has
 * moved on they are dropped, so that nothing is missing between the two and nothing stands there twice.
 */
export function useMessages() {
  const { api } = useApi();
  const { id } = useUser();
  const newest = useQuery({ ...newestMessages(api, id), enabled: false }); // who keeps the chat fresh asks for it
  const messages = newest.data?.messages ?? none;
  const oldest = messages.at(-1)?.id;
  const earlier = useInfiniteQuery({
    queryKey: ['messages', id, 'before', oldest],
    queryFn: ({ pageParam }) => (pageParam === undefined ? none : getChatMessages(api, id, { limit: pageSize, before: pageParam })),
    initialPageParam: oldest,
    getNextPageParam: page => page.at(-1)?.id,
    enabled: false,
    retry: false,
  });

  const all = useMemo(() => (earlier.data ? [...messages, ...earlier.data.pages.flat()] : messages), [messages, earlier.data]);
  const isAtBeginning = oldest === undefined || (earlier.data !== undefined && !earlier.hasNextPage);
  return {
    messages: all,
    /** When the newest page was asked for. */
    askedAt: newest.data?.askedAt,
    failed: newest.isError && !newest.data,
    oldestUnreadMessageId: all.filter(message => isUnread(message, id)).at(-1)?.id,
    getEarlierConversation: earlier.fetchNextPage,
    earlierFailed: earlier.isError,
    /** An older page would be dropped when the newest comes. */
    canLoadEarlier: !isAtBeginning && !newest.isFetching && !earlier.isFetching && !earlier.isError,
    isLoadingEarlier: earlier.isFetching,
  };
}
