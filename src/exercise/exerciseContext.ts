import type { TopRoutes } from '@/core/navigation/routes';
import { namedContext, useRequiredContext } from '@/core/root/contexts';

type ExerciseContextValue = TopRoutes['Exercise'] & {
  selfCareUser: boolean;
  /** Called once the server has the completion: praises the patient and leaves the flow. */
  onDone: () => void;
};

/** The exercise that the flow was opened with. */
export const ExerciseContext = namedContext<ExerciseContextValue | null>('ExerciseContext', null);
export const useExerciseContext = () => useRequiredContext(ExerciseContext);

/** The flow's own screens. */
export type ExerciseStack = {
  ExerciseIntro: undefined;
  HelpExerciseModal: undefined;
  ExerciseFollowUp: undefined;
  HandExerciseFollowUp: undefined;
};
