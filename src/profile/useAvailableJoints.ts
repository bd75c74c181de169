import { useQuery } from '@tanstack/react-query';

import { useApi } from '@/core/server/useApi';
import { fetchAvailableJoints } from '@/core/treatment/availableJoints';
import { useUser } from '@/core/user/useUser';

/** The joints that the patient may begin to treat, with the present and the earlier treatments. */
export function useAvailableJoints() {
  const { api } = useApi();
  const { id } = useUser();
  return useQuery({ queryKey: ['availableJoints', id], queryFn: () => fetchAvailableJoints(api, id) });
}
