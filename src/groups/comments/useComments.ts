import { useQuery } from '@tanstack/react-query';

import { useApi } from '@/core/server/useApi';
import { useUser } from '@/core/user/useUser';

import { commentsKey } from '../keys';
import { usePollInterval } from '../news';
import type { GroupComment } from '../post';
import { getComments } from '../requests';

/** What the members wrote to a post, newest first. It stays when the post is gone. */
export function useComments(postId: number) {
  const { api } = useApi();
  const { id } = useUser();
  return useQuery({
    queryKey: [...commentsKey(id), postId],
    queryFn: async ({ client, queryKey }) =>
      (await getComments(api, id, postId)) ?? client.getQueryData<readonly GroupComment[]>(queryKey) ?? [],
    refetchInterval: usePollInterval(),
  });
}
