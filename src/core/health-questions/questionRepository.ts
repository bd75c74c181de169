import type { HealthQuestionData } from './questions';
import { Tag } from './tag';

export type QuestionRepository = ReadonlyMap<Tag, HealthQuestionData>;

const questions = new Map<Tag, HealthQuestionData>();

/** All questions registered so far. Each flow registers its own, which replace those of earlier flows with the same tag. */
export const questionRepository: QuestionRepository = questions;

export function register(question: HealthQuestionData) {
  questions.set(question.tag, question);
}

export function getQuestion(repository: QuestionRepository, tag: Tag): HealthQuestionData {
  const question = repository.get(tag);
  if (!question) throw new Error(`HealthQuestion repository missing tag ${tag}`);
  return question;
}
