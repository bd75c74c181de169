import { skipToken, useQuery } from '@tanstack/react-query';

import { useAppActions } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import { trace } from '@/core/telemetry/trace';
import { useUser } from '@/core/user/useUser';
import { fetchAfterScreens } from '@/design-system/layout/lazyScreen';

import type { Group } from './group';
import { groupKey } from './keys';

/** The patient's group, or what `select` takes of it. Null is no group. It is read anew each time the patient returns to the app. */
export function useGroup<T = Group | null>(select?: (group: Group | null) => T) {
  const { api, escalateError } = useApi();
  const { refreshUser } = useAppActions();
  const { id, groups } = useUser();
  const membershipId = groups.membership?.id;

  async function read(membership: number) {
    const { getGroup } = await fetchAfterScreens(() => import('./requests'));
    const group = await getGroup(api, id, membership);
    if (!group) refreshUser(api).catch((error: unknown) => escalateError(error, null)); // it still names the membership
    trace('groups', 'Refreshed group');
    return group;
  }

  return useQuery({
    queryKey: groupKey(id),
    queryFn: membershipId === undefined ? skipToken : () => read(membershipId),
    refetchOnMount: false, // many screens show parts of it
    select,
  });
}
