import { UserContext, useRequiredContext } from '../root/contexts';

/** The signed-in patient. */
export const useUser = () => useRequiredContext(UserContext);
