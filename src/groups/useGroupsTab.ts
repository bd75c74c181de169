import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { useAppState } from '@/core/device/useAppState';
import { useGetStorageValue, useSetStorageValue } from '@/core/storage/hooks';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { trace } from '@/core/telemetry/trace';
import { useUser } from '@/core/user/useUser';

import { groupKey } from './keys';
import { useGroupMessages, usePollInterval } from './news';
import { useGroups } from './queries';
import { useGroupFeed } from './useGroupFeed';

/** The number on the tab "Groups", which follows the feed as long as the patient is signed in. */
export function useGroupsTab() {
  const client = useQueryClient();
  const { id } = useUser();
  const { state, canJoinGroups } = useGroups();
  const { data: isViewed, isPending: isReading } = useGetStorageValue('GROUPS_VIEWED');
  const { mutate: setViewed } = useSetStorageValue('GROUPS_VIEWED');
  useGroupMessages();
  useAppState(appIsActive => trace('groups', 'foreground posts fetch', 'debug', { appIsActive }));
  const refetchInterval = usePollInterval({
    isNeeded: state === 'ongoing' || state === 'pending',
    begin: 'starting polling feed',
    end: 'stopped polling feed',
  });
  const { data: waiting = 0 } = useGroupFeed({
    select: ({ feedItems }) => feedItems.filter(({ unread }) => unread).length,
    refetchInterval,
  });
  const [isFocused, setIsFocused] = useState(false);
  const isNew = !isReading && !isViewed;
  useEffect(() => {
    if (isFocused && isNew) setViewed(true); // also when the group starts while the patient waits for it there
  }, [isFocused, isNew, setViewed]);

  const [unread, setUnread] = useState(0);
  const count = isFocused ? 0 : waiting || unread; // stays when posts are deleted, until the patient has looked
  if (count !== unread) setUnread(count);

  return {
    badgeValue: canJoinGroups && state !== 'loading' && isNew && !isFocused ? 1 : unread,
    groupsScreenListeners: {
      tabPress: () => {
        analytics.track(AnalyticEvents.GROUPS.TAB_PRESSED);
        void client.refetchQueries({ queryKey: groupKey(id) }, { cancelRefetch: false });
      },
      focus: () => setIsFocused(true),
      blur: () => setIsFocused(false),
    },
  };
}
