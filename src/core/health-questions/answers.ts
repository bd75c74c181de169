import { getUserPrimaryJoint } from '../user/rules';
import type { User } from '../user/user';
import { Tag } from './tag';

/** An option's id or what was typed; a list where several may be chosen. */
export type HealthQuestionAnswer = string | readonly string[];

/** Kept in memory only: answers about health are never written to the device. */
const answers = new Map<Tag, HealthQuestionAnswer>();
/**
 * The questions from the first to the open one. A patient whom something takes elsewhere, such as a tapped message, resumes there later.
 * One who closes the questions starts over: this is emptied.
 */
let way: readonly Tag[] = [];
/** The last try to send the answers failed. The patient can then resume even after closing the questions. */
let areUnsent = false;
/** What was treated when the questions were opened. If it has changed since, the service has the answers, even if its reply was lost. */
let treated: string | undefined;
let beginnings = 0;
/** Changes whenever the answers are cleared. Part of the keys under which the questions' pages keep what was typed. */
export const beginning = () => beginnings;

function getTreated(user: User) {
  const joint = getUserPrimaryJoint(user);
  return joint && `${joint.lateral_location} ${joint.location}`;
}
/** Whether the service has the answers that were given since the questions were opened. */
export const haveArrived = (user: User) => treated !== undefined && treated !== getTreated(user);

export const getAnswer = (tag: Tag) => answers.get(tag);

export function storeAnswer(tag: Tag, answer: HealthQuestionAnswer) {
  // Choosing a joint starts the questions over, unless there are questions about the same joint to resume.
  if (tag === Tag.SEEK_HELP_FOR && (way.length === 0 || answer !== getAnswer(tag))) clearAnswersExceptSeekHelpFor(answer);
  else answers.set(tag, answer);
}

export function clearAnswers() {
  answers.clear();
  way = [];
  areUnsent = false;
  beginnings += 1;
}

function clearAnswersExceptSeekHelpFor(joint: HealthQuestionAnswer) {
  clearAnswers();
  answers.set(Tag.SEEK_HELP_FOR, joint);
}

/** Call it when the questions are opened. Closing them from now on also gives up answers that could not be sent earlier. */
export function openQuestions(user: User) {
  if (haveArrived(user)) way = [];
  areUnsent = false;
  treated = getTreated(user);
}

/** The question that followed this one when the patient was taken elsewhere. */
export const nextOnWay = (tag: Tag) => (way.includes(tag) ? way[way.indexOf(tag) + 1] : undefined);

/** Call it when a question comes to the front. Without any answer there is nothing to resume. */
export function storeWay(tags: readonly Tag[]) {
  if (answers.size > 0) way = tags;
}

/** Call it when the patient closes a question. After a step back, `storeWay` is called right after it, for the question before. */
export function giveUpWay() {
  if (!areUnsent) way = [];
}

/** Sends the answers. If that fails, the patient can resume even after closing the questions. */
export async function sendAnswers<T>(send: () => Promise<T>): Promise<T> {
  areUnsent = false;
  try {
    return await send();
  } catch (error) {
    areUnsent = true;
    throw error;
  }
}

/** Whether the pain has lasted for less than three months. */
export const hasAnsweredAcute = () => ['less_than_1_month', '1_to_3_months'].includes(String(getAnswer(Tag.ACUTE_DURATION_OF_PAIN)));

/** The joints for which the questions about recent pain are the whole intake. */
const additionalJoints = ['lower_leg', 'wrist', 'elbow', 'foot'] as const;
export type AdditionalJoint = (typeof additionalJoints)[number];
export const isAdditionalJoint = (joint: unknown): joint is AdditionalJoint => additionalJoints.some(known => known === joint);
