import { Tag } from './tag';

/** An option's id or what was typed; a list where several may be chosen. */
export type HealthQuestionAnswer = string | readonly string[];

/** They live until the app closes, and are never written to the device. */
const answers = new Map<Tag, HealthQuestionAnswer>();

export const getAnswer = (tag: Tag) => answers.get(tag);

export function storeAnswer(tag: Tag, answer: HealthQuestionAnswer) {
  answers.set(tag, answer);
}

/** The questions that the patient has come through, up to the open one. */
let way: readonly Tag[] = [];
/** Whether they could not be sent: who was told to try again later finds them all then. */
let areUnsent = false;
let beginnings = 0;
/** Another one whenever the answers are void, for what the pages of the questions keep. */
export const beginning = () => beginnings;

/** Called when a question is opened. Without an answer there is nothing to come back for. */
export function storeWay(tags: readonly Tag[]) {
  if (answers.size > 0) way = tags;
}

/** Called when the patient closes a question; of several, the last one first. */
export function leaveWay(tag: Tag) {
  if (!areUnsent && way.at(-1) === tag) way = way.slice(0, -1);
}

/** Called when the answers could not be sent. */
export function keepWay() {
  areUnsent = true;
}

/** Called when the questions are opened with this one. Gives what the patient had come through after it, unless they had given it up. */
export function takeUpWay(tag: Tag) {
  areUnsent = false;
  return way.includes(tag) ? way.slice(way.indexOf(tag) + 1) : [];
}

export function clearAnswers() {
  answers.clear();
  way = [];
  areUnsent = false;
  beginnings += 1;
}

export function clearAnswersExceptSeekHelpFor(joint: HealthQuestionAnswer) {
  clearAnswers();
  storeAnswer(Tag.SEEK_HELP_FOR, joint);
}

/** Begins the questions anew, unless the patient has chosen the same joint once more and had not given them up. */
export function beginWith(joint: string, first: Tag) {
  if (!way.includes(first) || joint !== getAnswer(Tag.SEEK_HELP_FOR)) clearAnswersExceptSeekHelpFor(joint);
}

/** Whether the pain has lasted for less than three months. */
export const hasAnsweredAcute = () => ['less_than_1_month', '1_to_3_months'].includes(String(getAnswer(Tag.ACUTE_DURATION_OF_PAIN)));

/** The joints for which the questions about recent pain are the whole intake. */
const additionalJoints = ['lower_leg', 'wrist', 'elbow', 'foot'] as const;
export type AdditionalJoint = (typeof additionalJoints)[number];
export const isAdditionalJoint = (joint: unknown): joint is AdditionalJoint => additionalJoints.some(known => known === joint);
