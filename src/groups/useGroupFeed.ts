import { skipToken, useQuery } from '@tanstack/react-query';

import { useApi } from '@/core/server/useApi';
import { useUser } from '@/core/user/useUser';
import { fetchAfterScreens } from '@/design-system/layout/lazyScreen';

import type { GroupFeed } from './feed/feed';
import { feedKey } from './keys';
import { useGroup } from './useGroup';

interface FeedOptions<T> {
  select?: (feed: GroupFeed) => T;
  refetchInterval?: number | false;
}

/** What the members write, or what `select` takes of it. */
export function useGroupFeed<T = GroupFeed>({ select, refetchInterval }: FeedOptions<T> = {}) {
  const { api } = useApi();
  const { id } = useUser();
  const { data: groupId } = useGroup(group => group?.groupId ?? null);

  return useQuery({
    queryKey: [...feedKey(id), groupId],
    queryFn: groupId
      ? async ({ client }) => {
          const { readFeed } = await fetchAfterScreens(() => import('./feed/readFeed'));
          return readFeed(client, api, id, groupId);
        }
      : skipToken,
    structuralSharing: false, // `nextFeed` keeps what has not changed
    refetchOnMount: false,
    refetchInterval,
    select,
  });
}
