import type { ExerciseActivity } from '@/core/activities/activity';
import type { TopRoutes } from '@/core/navigation/routes';
import { namedContext, useRequiredContext } from '@/core/root/contexts';

type ExerciseContextValue = TopRoutes['Exercise'] & {
  /** The activity that is completed with it. */
  due: ExerciseActivity;
  selfCareUser: boolean;
  /** The key of the flow's own route. */
  routeKey: string;
  /** What follows the praise. */
  onPraised: () => void;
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
