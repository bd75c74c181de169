import { Tag } from './tag';

/** An option's id or what was typed; a list where several may be chosen. */
export type HealthQuestionAnswer = string | readonly string[];

/** They live until the app closes, and are never written to the device. */
const answers = new Map<Tag, HealthQuestionAnswer>();

export const getAnswer = (tag: Tag) => answers.get(tag);

export function storeAnswer(tag: Tag, answer: HealthQuestionAnswer) {
  answers.set(tag, answer);
}

export const clearAnswers = () => answers.clear();

export function clearAnswersExceptSeekHelpFor(joint: HealthQuestionAnswer) {
  clearAnswers();
  storeAnswer(Tag.SEEK_HELP_FOR, joint);
}

/** Whether the pain has lasted for less than three months. */
export const hasAnsweredAcute = () => ['less_than_1_month', '1_to_3_months'].includes(String(getAnswer(Tag.ACUTE_DURATION_OF_PAIN)));

/** The joints for which the questions about recent pain are the whole intake. */
const additionalJoints = ['lower_leg', 'wrist', 'elbow', 'foot'] as const;
export type AdditionalJoint = (typeof additionalJoints)[number];
export const isAdditionalJoint = (joint: unknown): joint is AdditionalJoint => additionalJoints.some(known => known === joint);
