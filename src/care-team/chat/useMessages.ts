import { useQuery } from '@tanstack/react-query';
import { useEffect, useMemo } from 'react';

import { useApi } from '@/core/server/useApi';
import { useInPortions } from '@/core/useInPortions';
import { useUser } from '@/core/user/useUser';

import { isShown, type ReceivedMessage } from './message';
import { isUnread, loadedMessages, pageSize } from './loadedMessages';
import { getChatMessages } from './requests';

const none: ReceivedMessage[] = [];

/** Each fetch adds one page of what lies before the loaded messages. */
function useEarlierMessages() {
  const { api } = useApi();
  const { id } = useUser();
  const { queryKey } = loadedMessages(api, id);
  return useQuery({
    queryKey: [...queryKey, 'earlier'],
    queryFn: async ({ client }) => {
      const before = client.getQueryData(queryKey)?.messages.at(-1)?.id ?? 0;
      const page = await getChatMessages(api, id, { limit: pageSize, before });
      client.setQueryData(queryKey, held => {
        if (!held || held.messages.at(-1)?.id !== before) return held; // the conversation was loaded anew meanwhile
        return { ...held, messages: [...held.messages, ...page], isAtBeginning: page.length === 0 };
      });
      return null;
    },
    enabled: false,
    retry: false,
  });
}

/** The conversation as far as it is loaded, newest first. */
export function useMessages() {
  const { api } = useApi();
  const { id } = useUser();
  const loaded = useQuery({ ...loadedMessages(api, id), enabled: false }); // `ConversationProvider` fetches it
  const earlier = useEarlierMessages();
  const all = loaded.data?.messages ?? none;
  const drawn = useInPortions(all, pageSize);
  const messages = useMemo(() => drawn.filter(isShown), [drawn]);

  const isAtBeginning = loaded.data?.isAtBeginning !== false;
  const canLoadEarlier = !isAtBeginning && drawn.length === all.length && !earlier.isFetching && !earlier.isError;

  // The list asks for earlier messages as it grows. Those that cannot be shown do not make it grow, so the next page is fetched here.
  const endsUnseen = canLoadEarlier && all.at(-1)?.type === null;
  const { refetch: loadEarlier } = earlier;
  useEffect(() => {
    if (endsUnseen) void loadEarlier();
  }, [endsUnseen, loadEarlier]);

  return {
    messages,
    /** When the newest page was asked for. */
    askedAt: loaded.data?.askedAt,
    failed: loaded.isError && !loaded.data,
    oldestUnreadMessageId: messages.filter(message => isUnread(message, id)).at(-1)?.id,
    getEarlierConversation: () => loadEarlier({ cancelRefetch: false }),
    canLoadEarlier,
    isLoadingEarlier: earlier.isFetching || drawn.length < all.length,
    earlierFailed: earlier.isError,
  };
}
