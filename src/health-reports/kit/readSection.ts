import { validate, type ValidatorRule } from '@/core/validation/rules';
import { valueAsString } from '@/design-system/links/StringUtils';
import { RequiredValidator } from '@/design-system/validators/RequiredValidator';
import type { TranslationKey } from '@/localisation/textKeys';

import { fingerJointRules } from './fingerJoints';
import { painLocationRules } from './painLocations';
import { findSelectedOnly, showNext, type FormAnswer, type QuestionForm } from './questionForm';
import type { Given, Row } from './row';

/** What an input shows while the form cannot store it yet: a text that is no number, or a location without its side. */
export interface Entry {
  shown: FormAnswer;
  /** What the form held at that time. The entry is ignored once the form holds something else. */
  stored: FormAnswer;
  /** The patient has left the field. */
  left?: boolean;
}
export type Entries = Readonly<Record<string, Entry>>;

export interface ShownQuestion {
  row: Row;
  stored: FormAnswer;
  shown: FormAnswer;
  valid: boolean;
  /** Whether it may show its errors yet. */
  marked: boolean;
  /** Whether it shows an error. */
  wrong: boolean;
}

const required = (label: TranslationKey): readonly ValidatorRule[] => [{ function: RequiredValidator.validate, label }];
const noRules: readonly ValidatorRule[] = [];
const rules = {
  radio: required('TRANSLATION.INPUT_VALIDATOR.MAKE_SELECTION'),
  boxes: required('TRANSLATION.INPUT_VALIDATOR.ALTERNATIVE'),
  scale: required('TRANSLATION.INPUT_VALIDATOR.SCALE'),
  stars: required('TRANSLATION.INPUT_VALIDATOR.MAKE_SELECTION'),
  painLocations: painLocationRules,
  fingerJoints: fingerJointRules,
};
export const rulesOf = (row: Row) => (row.input === 'number' || row.input === 'text' ? (row.rules ?? noRules) : rules[row.input]);

function shownAnswer(row: Row, stored: FormAnswer): FormAnswer {
  if (row.input === 'number' || row.input === 'text') return valueAsString(stored);
  return row.input === 'radio' ? row.options.find(({ value }) => value === stored)?.value : stored;
}

function reader(rows: readonly Row[], form: QuestionForm): Given {
  const find = (name: string) => {
    const row = rows.find(each => each.name === name);
    if (!row) throw new Error(`This section has no question "${name}"`);
    return row;
  };
  const answer = (name: string) => findSelectedOnly(form, find(name));
  return {
    answered: name => showNext(form, find(name)),
    answer,
    ticked(name, value) {
      const ticks = answer(name);
      return Array.isArray(ticks) && ticks.includes(value);
    },
  };
}

/** Finds the questions that a section shows now, card by card. */
export function readSection(rows: readonly Row[], form: QuestionForm, entries: Entries, validationVisible: boolean): ShownQuestion[][] {
  const given = reader(rows, form);
  const cards: ShownQuestion[][] = [];
  let card: ShownQuestion[] | undefined;

  for (const [index, row] of rows.entries()) {
    const before = rows[index - 1];
    const shows = row.shows?.(given) ?? (!before || given.answered(before.name));
    if (!row.continuesCard) {
      card = shows ? [] : undefined;
      if (card) cards.push(card);
    }
    if (!shows || !card) continue;

    const stored = findSelectedOnly(form, row);
    const held = entries[row.name];
    const entry = held && Object.is(held.stored, stored) ? held : undefined;
    const shown = entry ? entry.shown : shownAnswer(row, stored);
    const { valid, label } = validate(shown, rulesOf(row));
    const marked = row.marks !== undefined && (validationVisible || Boolean(entry?.left));
    card.push({ row, stored, shown, valid, marked, wrong: marked && label !== undefined });
  }
  return cards;
}
