import type { TopRoutes } from '@/core/navigation/routes';
import { namedContext, useRequiredContext } from '@/core/root/contexts';

type HealthReportContextValue = TopRoutes['W1Health'] & {
  /** The key of the flow's own route. */
  routeKey: string;
};

/** The report that a flow was opened with. */
export const HealthReportContext = namedContext<HealthReportContextValue | null>('HealthReportContext', null);
export const useHealthReport = () => useRequiredContext(HealthReportContext);
