import { getUserPrimaryJoint } from '../user/rules';
import type { User } from '../user/user';
import { Tag } from './tag';

/** An option's id or what was typed; a list where several may be chosen. */
export type HealthQuestionAnswer = string | readonly string[];

/** They live until the app closes, and are never written to the device. */
const answers = new Map<Tag, HealthQuestionAnswer>();
/** The questions that the patient has come through, up to the open one. Who is taken elsewhere half-way goes on there, who gives up begins anew. */
let way: readonly Tag[] = [];
/** Whether the answers could not be sent: who was told to try again later finds them then, although they closed the questions. */
let areUnsent = false;
/** What was treated when the questions were opened. Once it is something else, the answers have arrived, whatever the patient was told. */
let treated: string | undefined;
let beginnings = 0;
/** Another one whenever the answers are void, for what the pages of the questions keep. */
export const beginning = () => beginnings;

function getTreated(user: User) {
  const joint = getUserPrimaryJoint(user);
  return joint && `${joint.lateral_location} ${joint.location}`;
}
export const haveArrived = (user: User) => treated !== undefined && treated !== getTreated(user);

export const getAnswer = (tag: Tag) => answers.get(tag);

export function storeAnswer(tag: Tag, answer: HealthQuestionAnswer) {
  // With the joint the questions begin anew, unless it is the same once more and the patient had not given them up.
  if (tag === Tag.SEEK_HELP_FOR && (way.length === 0 || answer !== getAnswer(tag))) clearAnswers();
  answers.set(tag, answer);
}

export function clearAnswers() {
  answers.clear();
  way = [];
  areUnsent = false;
  beginnings += 1;
}

/** Called when the questions are opened. Who finds unsent answers there again may give them up. */
export function openQuestions(user: User) {
  if (haveArrived(user)) way = [];
  areUnsent = false;
  treated = getTreated(user);
}

/** The question to which the patient had gone on from this one. */
export const nextOnWay = (tag: Tag) => (way.includes(tag) ? way[way.indexOf(tag) + 1] : undefined);

/** Called when a question comes to the front. Without an answer there is nothing to come back for. */
export function storeWay(tags: readonly Tag[]) {
  if (answers.size > 0) way = tags;
}

/** Called when the patient closes a question. Who only goes back one has the question before it in front then, and goes on from there. */
export function giveUpWay() {
  if (!areUnsent) way = [];
}

/** Every try to send the answers goes through here. */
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
