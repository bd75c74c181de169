import { UserContext, useRequiredContext } from '@/core/root/contexts';

/** The signed-in patient. */
export const useUser = () => useRequiredContext(UserContext);
