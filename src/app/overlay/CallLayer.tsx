import { useQuery } from '@tanstack/react-query';
import { useContext } from 'react';

import { UserContext } from '@/core/root/contexts';
import { hasUserCompletedSignup } from '@/core/user/rules';
import { fetchAfterScreens } from '@/design-system/layout/lazyScreen';

/**
 * Calls reach patients on every screen from the onboarding on. A query fetches the code because it tries again after a failure, which
 * nobody would notice.
 */
export function CallLayer() {
  const user = useContext(UserContext);
  const isReachable = user !== null && hasUserCompletedSignup(user);
  const { data: code } = useQuery({
    queryKey: ['callHandler'],
    queryFn: () => fetchAfterScreens(() => import('@/care-team/calls/CallHandler')),
    enabled: isReachable,
    staleTime: Infinity,
    gcTime: Infinity,
  });
  return isReachable && code ? <code.default /> : null;
}
