import type { TopRoutes } from '@/core/navigation/routes';
import { namedContext, useRequiredContext } from '@/core/root/contexts';

type PhysicalExaminationContextValue = TopRoutes['PhysicalExamination'] & {
  onClose: () => void;
  /** The key of the flow's own route. */
  routeKey: string;
};

export const PhysicalExaminationContext = namedContext<PhysicalExaminationContextValue | null>('PhysicalExaminationContext', null);
export const usePhysicalExaminationContext = () => useRequiredContext(PhysicalExaminationContext);

/** The flow's own screens. */
export type PhysicalExaminationStack = { Intro: undefined; Booked: undefined };
