import { getUserPrimaryJoint } from '../user/rules';
import type { User } from '../user/user';
import { Tag } from './tag';

/** An option's id or what was typed; a list where several may be chosen. */
export type HealthQuestionAnswer = string | readonly string[];

/** They live until the app closes, and are never written to the device. */
const answers = new Map<Tag, HealthQuestionAnswer>();

export const getAnswer = (tag: Tag) => answers.get(tag);

export function storeAnswer(tag: Tag, answer: HealthQuestionAnswer) {
  answers.set(tag, answer);
}

/** The questions that the patient has come through, up to the open one. Who is taken elsewhere half-way goes on there. */
let way: readonly Tag[] = [];
/** Whether the answers could not be sent: who was told to try again later finds them then, although they closed the questions. */
let areUnsent = false;
/** The joint that was treated when the answers were first sent. Once it is another one, they have arrived, whatever the patient was told. */
let treatedWhenSent: string | undefined;
let beginnings = 0;
/** Another one whenever the answers are void, for what the pages of the questions keep. */
export const beginning = () => beginnings;

/** Called when a question comes to the front. Without an answer there is nothing to come back for. */
export function storeWay(tags: readonly Tag[]) {
  if (answers.size > 0) way = tags;
}

/** Called when the patient closes a question. Who only goes back one has the question before it in front then, and goes on from there. */
export function giveUpWay() {
  if (!areUnsent) way = [];
}

/** Called when the questions are opened with this one. Gives those after it, up to the one where the patient goes on. */
export function takeUpWay(tag: Tag, user: User) {
  const haveArrived = treatedWhenSent !== undefined && treatedWhenSent !== getUserPrimaryJoint(user)?.location;
  if (haveArrived) clearAnswersExceptSeekHelpFor(getAnswer(Tag.SEEK_HELP_FOR) ?? '');
  areUnsent = false;
  return way.includes(tag) ? way.slice(way.indexOf(tag) + 1) : [];
}

/** Every try to send the answers goes through here. */
export async function sendAnswers<T>(user: User, send: () => Promise<T>): Promise<T> {
  treatedWhenSent ??= getUserPrimaryJoint(user)?.location;
  areUnsent = false;
  try {
    return await send();
  } catch (error) {
    areUnsent = true;
    throw error;
  }
}
export const getTreatedWhenSent = () => treatedWhenSent;

export function clearAnswers() {
  answers.clear();
  way = [];
  areUnsent = false;
  treatedWhenSent = undefined;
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
