import type { HealthQuestionData } from '@/core/health-questions/questions';

/** What every question is shown with. */
export interface QuestionViewProps<Data extends HealthQuestionData> {
  data: Data;
  /** Leads to the next question. Call it once the answer is stored. */
  onNext: () => Promise<void>;
}
