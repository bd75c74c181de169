import type { TopRoutes } from '@/core/navigation/routes';
import { namedContext, useRequiredContext } from '@/core/root/contexts';

type MeetYourPhysioContextValue = TopRoutes['MeetYourPhysio'] & {
  onClose: () => void;
  /** The key of the flow's own route. */
  routeKey: string;
};

export const MeetYourPhysioContext = namedContext<MeetYourPhysioContextValue | null>('MeetYourPhysioContext', null);
export const useMeetYourPhysioContext = () => useRequiredContext(MeetYourPhysioContext);
