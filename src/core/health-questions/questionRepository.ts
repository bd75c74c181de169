import type { HealthQuestionData } from './questions';
import { Tag } from './tag';

export type QuestionRepository = ReadonlyMap<Tag, HealthQuestionData>;

const questions = new Map<Tag, HealthQuestionData>();

/** All questions prepared so far. Each flow prepares those that it shows, over those of the same name from an earlier one. */
export const questionRepository: QuestionRepository = questions;

export function register(question: HealthQuestionData) {
  questions.set(question.tag, question);
}

export function getQuestion(repository: QuestionRepository, tag: Tag): HealthQuestionData {
  const question = repository.get(tag);
  if (!question) throw new Error(`HealthQuestion repository missing tag ${tag}`);
  return question;
}
