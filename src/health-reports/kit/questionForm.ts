import { trace } from '@/core/telemetry/trace';
import type { TranslationKey } from '@/localisation/textKeys';

/** What a question's control gives: an option's text, a number, or the list of a multiple choice. */
export type FormAnswer = string | number | boolean | readonly (string | Readonly<Record<string, string | undefined>>)[] | null | undefined;

type GroupAnswers = Readonly<Record<string, FormAnswer>>;
/** The answers in the shape that the server receives: by question name, those of a group in a record of their own. */
export type FormSelections = Readonly<Record<string, FormAnswer | GroupAnswers>>;

/** Where the answer to a question is stored. */
interface Question {
  /** Key of the answer; unique in its questionnaire, whatever the group. */
  name: string;
  /** Key of the record that holds the answer, for the items of one instrument. */
  group?: string;
}

/** Follow-up questions, and the answer that opens them: a value, or a test on the answer. */
interface LinkedArm {
  value: FormAnswer | ((answer: FormAnswer) => boolean);
  selections: readonly Question[];
}

/** What recording an answer needs to know of its question. */
export interface AnsweredQuestion extends Question {
  /** The names of the arms carry no meaning. */
  linked?: Readonly<Record<string, LinkedArm>>;
}

export interface FormQuestion extends AnsweredQuestion {
  /** Empty for an answer that has no heading of its own. */
  label: TranslationKey | '';
  labelParams?: Readonly<Record<string, string | number>>;
}

/** The answers of a questionnaire. It is immutable: every answer creates a new form. */
export interface QuestionForm {
  /** Names of the questions answered so far, in the order first answered. */
  readonly dirty: readonly string[];
  readonly selections: FormSelections;
}

export const emptyForm: QuestionForm = { dirty: [], selections: {} };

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

export function findSelectedOnly(form: QuestionForm, { name, group }: Question): FormAnswer {
  const held = group ? form.selections[group] : undefined;
  const answer = isGroup(held) ? held[name] : form.selections[name];
  return isGroup(answer) ? undefined : answer;
}

/** Whether the question has been answered, so that the one after it may be shown. */
export const showNext = (form: QuestionForm, { name }: Question) => form.dirty.includes(name);

/**
 * Records an answer, and removes the answers to follow-up questions that it closes. A test also receives NaN, from an emptied number
 * field: it can then keep the follow-ups while the patient types another number.
 */
export function recordAnswer({ dirty, selections }: QuestionForm, question: AnsweredQuestion, answer: FormAnswer): QuestionForm {
  const { name, group, linked = {} } = question;
  const closed = Object.values(linked).filter(({ value }) => (typeof value === 'function' ? !value(answer) : value !== answer));
  return {
    dirty: dirty.includes(name) ? dirty : [...dirty, name],
    selections: closed
      .flatMap(arm => arm.selections)
      .reduce((answers, followUp) => removeAnswer(answers, followUp.name, followUp.group), storeAnswer(selections, name, answer, group)),
  };
}
