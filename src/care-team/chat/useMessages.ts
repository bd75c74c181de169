import { useQuery } from '@tanstack/react-query';
import { useEffect, useMemo } from 'react';

import { useApi } from '@/core/server/useApi';
import { useUser } from '@/core/user/useUser';

import { isShown, type ReceivedMessage } from './message';
import { isUnread, newestMessages, pageSize } from './newestMessages';
import { getChatMessages } from './requests';

const none: ReceivedMessage[] = [];

/**
 * What lies before the given message, one page more with each fetch. Once the newest page has moved on it is dropped, so that
 * nothing is missing between the two and nothing stands there twice.
 */
function useEarlierMessages(oldestId = 0) {
  const { api } = useApi();
  const { id } = useUser();
  const queryKey = ['messages', id, 'before', oldestId];
  return useQuery({
    queryKey,
    queryFn: async ({ client }) => {
      const held = client.getQueryData<{ messages: ReceivedMessage[] }>(queryKey)?.messages ?? none;
      const page = await getChatMessages(api, id, { limit: pageSize, before: held.at(-1)?.id ?? oldestId });
      return { messages: [...held, ...page], isAtBeginning: page.length === 0 };
    },
    enabled: false,
    retry: false,
  });
}

/** The conversation as far as it is loaded, newest first. */
export function useMessages() {
  const { api } = useApi();
  const { id } = useUser();
  const newest = useQuery({ ...newestMessages(api, id), enabled: false }); // who keeps the chat fresh asks for it
  const newestPage = newest.data?.messages ?? none;
  const earlier = useEarlierMessages(newestPage.at(-1)?.id);
  const earlierPages = earlier.data?.messages ?? none;
  const messages = useMemo(() => [...newestPage, ...earlierPages].filter(isShown), [newestPage, earlierPages]);

  const isAtBeginning = newestPage.length === 0 || earlier.data?.isAtBeginning === true;
  // An older page may be dropped when the newest comes.
  const canLoadEarlier = !isAtBeginning && !newest.isFetching && !earlier.isFetching && !earlier.isError;

  // Where nothing can be shown, nobody can go back to what lies before it.
  const isBlank = canLoadEarlier && messages.length === 0;
  const { refetch: loadEarlier } = earlier;
  useEffect(() => {
    if (isBlank) void loadEarlier();
  }, [isBlank, loadEarlier]);

  return {
    messages,
    /** When the newest page was asked for. */
    askedAt: newest.data?.askedAt,
    failed: newest.isError && !newest.data,
    oldestUnreadMessageId: messages.filter(message => isUnread(message, id)).at(-1)?.id,
    getEarlierConversation: () => loadEarlier({ cancelRefetch: false }),
    canLoadEarlier,
    isLoadingEarlier: earlier.isFetching,
    earlierFailed: earlier.isError,
  };
}
