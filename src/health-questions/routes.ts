import type { HealthQuestionAnswers } from '@/core/health-questions/formatAnswers';
import type { Tag } from '@/core/health-questions/tag';
import { lazyScreen } from '@/design-system/layout/lazyScreen';

export { HealthQuestionsLayout } from './HealthQuestionsLayout';

/** What the route of a question takes, whatever its name. Without a tag it shows the first question, the choice of the joint. */
export type HealthQuestionParams =
  | {
      questionTag?: Tag;
      /** The questions before this one, first to last. */
      passed?: readonly Tag[];
      analyticsParams?: { questionName: string };
    }
  | undefined;

export interface HealthQuestionsScreenProps {
  /** Takes the answers after the last question and leads on. When it fails, the patient is told and may go on again. */
  onAnswered: (answers: HealthQuestionAnswers) => Promise<unknown>;
  /** The patient is in treatment already and changes to another joint. */
  isTreatmentSwitching?: boolean;
  /** The route of the questions that follow, where it is not the same once more. */
  nextRoute?: string;
  testID?: string;
}

/**
 * One question of the intake. The stack that shows it stands within a `HealthQuestionsContext` and a `HealthQuestionsLayout`, and
 * gives its route no header; the next question is the same route once more, on top of this one.
 */
export const HealthQuestionsScreen = lazyScreen<HealthQuestionsScreenProps>(() => import('./HealthQuestionsScreen'));
