import type { TranslationKey } from '@/localisation/textKeys';

import { trace } from '../telemetry/trace';

/** What a question's control gives: an option's text, a number, or the list of a multiple choice. */
export type FormAnswer = string | number | boolean | readonly (string | Readonly<Record<string, string | undefined>>)[] | null | undefined;

export type GroupAnswers = Readonly<Record<string, FormAnswer>>;
/** The answers in the shape that the server receives: by question name, those of a group in a record of their own. */
export type FormSelections = Readonly<Record<string, FormAnswer | GroupAnswers>>;

export interface AnswerOption<Value extends FormAnswer = FormAnswer> {
  label: TranslationKey;
  value: Value;
}

/** What finds a question's answer. */
type Question = Pick<FormQuestion, 'name' | 'group'>;
/** What recording an answer needs to know of its question. */
export type AnsweredQuestion = Pick<FormQuestion, 'name' | 'group' | 'linked'>;

/** Follow-up questions, and the answer that opens them: a value, or a test on the answer. */
export interface LinkedArm {
  value: FormAnswer | ((answer: FormAnswer) => boolean);
  selections: readonly Question[];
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

/** The answers of a questionnaire. It never changes: each answer makes the next form, which shares with it what stayed the same. */
export interface QuestionForm {
  /** Names of the questions answered so far, in the order first answered. */
  readonly dirty: readonly string[];
  readonly selections: FormSelections;
}

export const emptyForm: QuestionForm = { dirty: [], selections: {} };

export type RemoveAnswer = (name: string, group?: string) => void;

const isGroup = (held: FormAnswer | GroupAnswers): held is GroupAnswers =>
  typeof held === 'object' && held !== null && !Array.isArray(held);

/** The answers with one more, in its group's record when it has one. */
export function storeAnswer(selections: FormSelections, name: string, value: FormAnswer, group?: string): FormSelections {
  if (!group) return { ...selections, [name]: value };
  const held = selections[group];
  if (held && typeof held !== 'object') {
    const message = 'Health questionnaire form value was incorrect!';
    trace('app', message, 'debug', { groupedSelections: held });
    throw new Error(message);
  }
  return { ...selections, [group]: { ...(isGroup(held) && held), [name]: value } };
}

function without<T>(answers: Readonly<Record<string, T>>, name: string): Readonly<Record<string, T>> {
  if (!(name in answers)) return answers;
  const { [name]: _removed, ...others } = answers;
  return others;
}

/** The answers without one of them, and without its group's record when that was the last one in it. */
export function removeAnswer(selections: FormSelections, name: string, group?: string): FormSelections {
  const held = group ? selections[group] : undefined;
  if (!group || !isGroup(held)) return without(selections, name);
  const others = without(held, name);
  return Object.keys(others).length > 0 ? { ...selections, [group]: others } : without(selections, group);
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
function showLinked(form: QuestionForm, question: Question, arm: LinkedArm): boolean {
  const answer = findSelectedOnly(form, question);
  return (typeof arm.value !== 'function' || Boolean(answer)) && armHolds(arm, answer);
}

/**
 * Removes the answers of all follow-ups that the new value does not open. Here a test also judges an emptied number field
 * (not-a-number), so that the follow-ups keep their answers while the patient types another number.
 */
function cleanupLinked(question: AnsweredQuestion, value: FormAnswer, remove: RemoveAnswer): void {
  for (const arm of Object.values(question.linked ?? {})) {
    if (armHolds(arm, value)) continue;
    for (const followUp of arm.selections) remove(followUp.name, followUp.group);
  }
}

/** The form with an answer recorded, and without the answers of follow-ups that it closes. */
export function recordAnswer({ dirty, selections }: QuestionForm, question: AnsweredQuestion, value: FormAnswer): QuestionForm {
  let answers = storeAnswer(selections, question.name, value, question.group);
  cleanupLinked(question, value, (name, group) => {
    answers = removeAnswer(answers, name, group);
  });
  return { dirty: dirty.includes(question.name) ? dirty : [...dirty, question.name], selections: answers };
}

export const questionFormHelpers = { findSelectedOnly, findSelectedOption, showNext, showLinked, cleanupLinked };
