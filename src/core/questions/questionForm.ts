import type { TranslationKey } from '@/localisation/textKeys';

import { trace } from '../telemetry/trace';

/** What a question's control gives: an option's text, a number, or the list of a multiple choice. */
export type FormAnswer = string | number | boolean | readonly (string | Readonly<Record<string, string | undefined>>)[] | null | undefined;

export type GroupAnswers = Record<string, FormAnswer>;
/** The answers in the shape that the server receives: by question name, those of a group in a record of their own. */
export type FormSelections = Record<string, FormAnswer | GroupAnswers>;

export interface AnswerOption<Value extends FormAnswer = FormAnswer> {
  label: TranslationKey;
  value: Value;
}

/** Follow-up questions, and the answer that opens them: a value, or a test on the answer. */
export interface LinkedArm {
  value: FormAnswer | ((answer: FormAnswer) => boolean);
  selections: readonly FormQuestion[];
}

export interface FormQuestion {
  /** Key of the answer; unique in its questionnaire, whatever the group. */
  name: string;
  /** Key of the record that holds the answer, for the items of one instrument. */
  group?: string;
  /** Empty for an answer that has no heading of its own. */
  label: TranslationKey | '';
  labelParams?: Readonly<Record<string, string | number>>;
  options: readonly AnswerOption[];
  /** The names of the arms carry no meaning. */
  linked?: Readonly<Record<string, LinkedArm>>;
}

/**
 * The answers of a questionnaire. Both members are changed in place and stay the same objects for the life of the form;
 * each answer only brings a new wrapper. So hand on the whole form: what is derived from `form.selections` alone would not
 * be worked out again.
 */
export interface QuestionForm {
  /** Names of the questions answered so far, in the order first answered. */
  dirty: string[];
  selections: FormSelections;
}

type Question = Pick<FormQuestion, 'name' | 'group'>;
export type RemoveAnswer = (name: string, group?: string) => void;

const isGroup = (held: FormAnswer | GroupAnswers): held is GroupAnswers =>
  typeof held === 'object' && held !== null && !Array.isArray(held);

/** Stores an answer, in its group's record when it has one. */
export function storeAnswer(selections: FormSelections, name: string, value: FormAnswer, group?: string): void {
  if (!group) {
    selections[name] = value;
    return;
  }
  const held = selections[group];
  if (held && typeof held !== 'object') {
    const message = 'Health questionnaire form value was incorrect!';
    trace('app', message, 'debug', { groupedSelections: held });
    throw new Error(message);
  }
  const answers = isGroup(held) ? held : {};
  answers[name] = value;
  selections[group] = answers;
}

/** Removes an answer, and its group's record with the last one in it. */
export function removeAnswer(selections: FormSelections, name: string, group?: string): void {
  const held = group ? selections[group] : undefined;
  if (!group || !isGroup(held)) {
    delete selections[name];
    return;
  }
  delete held[name];
  if (Object.keys(held).length === 0) delete selections[group];
}

function findSelectedOnly(form: QuestionForm, { name, group }: Question): FormAnswer {
  const held = group ? form.selections[group] : undefined;
  const answer = isGroup(held) ? held[name] : form.selections[name];
  return isGroup(answer) ? undefined : answer;
}

function findSelectedOption(form: QuestionForm, question: FormQuestion): AnswerOption | undefined {
  const answer = findSelectedOnly(form, question);
  return question.options.find(option => option.value === answer);
}

/** Whether the question has been answered, so that the one after it may be shown. */
const showNext = (form: QuestionForm, question: Question) => form.dirty.includes(question.name);

const armHolds = ({ value }: LinkedArm, answer: FormAnswer) => (typeof value === 'function' ? value(answer) : value === answer);

/** Whether the question's answer opens the follow-ups of the arm. A test needs an answer to work on: 0 counts as none. */
function showLinked(form: QuestionForm, question: FormQuestion, arm: LinkedArm): boolean {
  const answer = findSelectedOnly(form, question);
  return (typeof arm.value !== 'function' || Boolean(answer)) && armHolds(arm, answer);
}

/**
 * Removes the answers of all follow-ups that the new value does not open. Here a test also judges an emptied number field
 * (not-a-number), so that the follow-ups keep their answers while the patient types another number.
 */
function cleanupLinked(question: FormQuestion, value: FormAnswer, remove: RemoveAnswer): void {
  for (const arm of Object.values(question.linked ?? {})) {
    if (armHolds(arm, value)) continue;
    for (const followUp of arm.selections) remove(followUp.name, followUp.group);
  }
}

/** Records an answer and drops the answers of follow-ups that it closes. */
export function recordAnswer({ dirty, selections }: QuestionForm, question: FormQuestion, value: FormAnswer): void {
  if (!dirty.includes(question.name)) dirty.push(question.name);
  storeAnswer(selections, question.name, value, question.group);
  cleanupLinked(question, value, (name, group) => removeAnswer(selections, name, group));
}

export function emptyForm({ dirty, selections }: QuestionForm): void {
  dirty.length = 0;
  for (const name of Object.keys(selections)) delete selections[name];
}

export const questionFormHelpers = { findSelectedOnly, findSelectedOption, showNext, showLinked, cleanupLinked };
