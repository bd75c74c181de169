import { useQuery } from '@tanstack/react-query';

import { useAppState } from '@/core/device/useAppState';
import { useApi } from '@/core/server/useApi';
import { trace } from '@/core/telemetry/trace';
import { useUser } from '@/core/user/useUser';

import { commentsKey } from '../keys';
import { usePollInterval } from '../news';
import type { GroupComment } from '../post';
import { getComments } from '../requests';

/** What the members wrote to a post, newest first. They stay in view when the post is deleted. */
export function useComments(postId: number) {
  const { api } = useApi();
  const { id } = useUser();
  useAppState(isActive => {
    if (isActive) trace('groups', 'foreground refresh of comments');
  }, true);
  return useQuery({
    queryKey: [...commentsKey(id), postId],
    queryFn: async ({ client, queryKey }) => {
      const held = () => client.getQueryData<readonly GroupComment[]>(queryKey);
      if (!held()) trace('groups', 'initial refresh of comments');
      return (await getComments(api, id, postId)) ?? held() ?? [];
    },
    refetchInterval: usePollInterval({ begin: 'starting polling replies', end: 'stopped polling comments' }),
  });
}
