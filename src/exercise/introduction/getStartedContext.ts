import type { TopRoutes } from '@/core/navigation/routes';
import { namedContext, useRequiredContext } from '@/core/root/contexts';

type GetStartedContextValue = TopRoutes['GetStarted'] & {
  /** The key of the flow's own route. */
  routeKey: string;
};

/** The introduction as an activity of the plan. */
export const GetStartedContext = namedContext<GetStartedContextValue | null>('GetStartedContext', null);
export const useGetStartedContext = () => useRequiredContext(GetStartedContext);
