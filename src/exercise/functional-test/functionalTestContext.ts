import type { FunctionalTestActivity } from '@/core/activities/activity';
import type { TopRoutes } from '@/core/navigation/routes';
import { namedContext, useRequiredContext } from '@/core/root/contexts';

type FunctionalTestContextValue = TopRoutes['FunctionalTest'] & {
  /** The key of the flow's own route. */
  routeKey: string;
};

/** The test that the flow was opened with. */
export const FunctionalTestContext = namedContext<FunctionalTestContextValue | null>('FunctionalTestContext', null);
export const useFunctionalTestContext = () => useRequiredContext(FunctionalTestContext);

/** The flow's own screens. */
export type FunctionalTestStack = {
  FunctionalTestIntro: undefined;
  FunctionalTestFollowUp: { activity: FunctionalTestActivity };
  FunctionalTestTimer: { activity: FunctionalTestActivity };
};
