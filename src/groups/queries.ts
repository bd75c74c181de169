import { useQuery } from '@tanstack/react-query';

import type { GroupsPushNotificationAction } from '@/core/navigation/routes';
import { namedContext, useRequiredContext } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import { fetchAfterScreens } from '@/design-system/layout/lazyScreen';

import type { groupsOf } from './groupsRules';

export { useGroup } from './useGroup';

interface Groups extends ReturnType<typeof groupsOf> {
  /** Whether the thanks for rating a group are up: they stay when the group is gone. */
  isThanking: boolean;
  setThanking: (isThanking: boolean) => void;
  /**
   * The post or comment to scroll to: that of a tapped notification, or the patient's own new comment. It is no parameter of the screen,
   * because the analytics count every change of parameters as another visit.
   */
  wanted?: GroupsPushNotificationAction;
  setWanted: (wanted: GroupsPushNotificationAction | undefined) => void;
}

export const GroupsContext = namedContext<Groups | null>('GroupsContext', null);

/** Where the patient stands with groups. It does not change with what others write in them. */
export const useGroups = () => useRequiredContext(GroupsContext);

/** How many groups there are, and how many patients in them. */
export function useGroupStats() {
  const { api } = useApi();
  return useQuery({
    queryKey: ['groupStats'],
    queryFn: async () => (await fetchAfterScreens(() => import('./requests'))).getStats(api),
    staleTime: Infinity,
    retry: false,
  });
}
