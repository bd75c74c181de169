import { namedContext, useRequiredContext } from '../root/contexts';
import type { QuestionRepository } from './questionRepository';
import type { Tag } from './tag';

export interface HealthQuestions {
  /** Whether `loadRepository` has done its work. */
  isLoaded: boolean;
  repository?: QuestionRepository;
  /** The question that the patient looked at last. */
  tag?: Tag;
  /** What the progress bar shows, from 0 to 1. */
  progress: number;
  setTag(tag: Tag): void;
  setProgress(progress: number): void;
  /** Fetches the questions and the joints on offer, once. A failure is the caller's to escalate; the next call tries again. */
  loadRepository(isTreatmentSwitching: boolean): Promise<void>;
  /** Prepares the questions about the joint that the patient has chosen already. */
  loadExploreRepository(isTreatmentSwitching: boolean): Promise<void>;
}

export const HealthQuestionsContext = namedContext<HealthQuestions | null>('HealthQuestionsContext', null);
export const useHealthQuestionsContext = () => useRequiredContext(HealthQuestionsContext);
