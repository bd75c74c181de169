import type { FunctionalTestActivity } from '@/core/activities/activity';
import type { TopRoutes } from '@/core/navigation/routes';
import { namedContext, useRequiredContext } from '@/core/root/contexts';
import { useKeptState } from '@/core/useKeptState';

type FunctionalTestContextValue = TopRoutes['FunctionalTest'] & {
  /** The key of the flow's own route. */
  routeKey: string;
};

/** The test that the flow was opened with. */
export const FunctionalTestContext = namedContext<FunctionalTestContextValue | null>('FunctionalTestContext', null);
export const useFunctionalTestContext = () => useRequiredContext(FunctionalTestContext);

/** How often the movement succeeded, as entered so far. */
export const useRepetitions = (activityId: number) => useKeptState<number | undefined>(`repetitions ${activityId}`, undefined);

/** The flow's own screens. */
export type FunctionalTestStack = {
  FunctionalTestIntro: undefined;
  FunctionalTestFollowUp: { activity: FunctionalTestActivity };
  FunctionalTestTimer: { activity: FunctionalTestActivity };
};
