import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useCallback, useEffect, useEffectEvent, useMemo, useState, type ReactNode } from 'react';
import { z } from 'zod';

import { useAwaitedConsultation } from '@/core/payments/useAwaitedConsultation';
import { schemaResponseHandler } from '@/core/server/answers';
import { path } from '@/core/server/path';
import { useApi } from '@/core/server/useApi';
import { useActiveTherapistQuery } from '@/core/treatment/activeTherapist';
import { useUser } from '@/core/user/useUser';

import { ConversationContext } from '../queries';
import { isUnread, loadedMessages, pollInterval, readUpTo } from './loadedMessages';

const UnreadMessagesCountKey = 'unreadMessagesCount';

function useUnreadMessagesCount(userId: number): number {
  const { api } = useApi();
  const { data } = useQuery({
    queryKey: [UnreadMessagesCountKey, userId],
    queryFn: () =>
      api(path`users/${userId}/unread_messages_count`, { method: 'GET' }, schemaResponseHandler(z.object({ count: z.number() }))),
    refetchInterval: pollInterval,
    retry: false,
  });
  return data?.count ?? 0;
}

/** Milliseconds for which the first screen has the connection to itself. */
const restAfterStart = 3000;

/** Keeps the chat fresh for the whole signed-in app. New messages are noticed by their count. */
export function ConversationProvider({ children }: { children: ReactNode }) {
  const { api, escalateError } = useApi();
  const { id, patient_profile } = useUser();
  const queryClient = useQueryClient();
  const unreadMessageCount = useUnreadMessagesCount(id);
  const isConsultationAwaited = useAwaitedConsultation();
  const [hasStarted, setHasStarted] = useState(false);
  const { refetch: getConversation } = useQuery({
    ...loadedMessages(api, id),
    enabled: hasStarted,
    refetchInterval: ({ state }) => (state.status === 'error' ? pollInterval : false),
  });

  useActiveTherapistQuery({ enabled: hasStarted }); // the chat opens with their name

  useEffect(() => {
    const timer = setTimeout(() => setHasStarted(true), restAfterStart);
    return () => clearTimeout(timer);
  }, []);

  const reload = useEffectEvent(() => {
    if (hasStarted) void getConversation();
  });
  useEffect(() => reload(), [unreadMessageCount, patient_profile.pt_on_demand_enabled]);

  const readLatestUnreadMessage = useCallback(async () => {
    const { queryKey } = loadedMessages(api, id);
    const held = queryClient.getQueryData(queryKey);
    const latest = held?.messages.find(message => isUnread(message, id));
    try {
      const { readMessage } = await import('./requests');
      await readMessage(api, latest?.id ?? null);
      if (latest) queryClient.setQueryData(queryKey, readUpTo(latest, id));
    } catch (error) {
      escalateError(error, null);
    }
    await queryClient.invalidateQueries({ queryKey: [UnreadMessagesCountKey] });
  }, [api, escalateError, id, queryClient]);

  const value = useMemo(
    () => ({ unreadMessageCount, readLatestUnreadMessage, getConversation, isConsultationAwaited }),
    [unreadMessageCount, readLatestUnreadMessage, getConversation, isConsultationAwaited],
  );
  return <ConversationContext value={value}>{children}</ConversationContext>;
}
