import type { ValidatorRule } from '@/core/validation/rules';
import type { TranslationKey } from '@/localisation/textKeys';

import type { FormAnswer, FormQuestion } from './questionForm';

/** What the conditions of a row can ask about other questions of its section, by name. */
export interface Given {
  /** Answered at least once in this report. It stays true when the answer is removed. */
  answered: (name: string) => boolean;
  /** The present answer. */
  answer: (name: string) => FormAnswer;
  /** Whether a question's present ticks include the value. */
  ticked: (name: string, value: string) => boolean;
}

/** Choices with what is stored for them. */
export type Options = readonly { label: TranslationKey; value: string }[];

/** How a question is answered, and what is stored. */
type Input =
  /** One of a few: its value. Chosen again it changes nothing, unless `clearsAgain`. */
  | { input: 'radio'; options: Options; sideBySide?: boolean; clearsAgain?: boolean }
  /** Any number of them: their values in the order ticked. */
  | { input: 'boxes'; options: Options; redBoxes?: boolean }
  /** 0 to 10: the number. */
  | { input: 'scale'; min: TranslationKey; max: TranslationKey; redTextLeft?: boolean }
  /** One to five stars: their number, as text. */
  | { input: 'stars' }
  /** A typed number. The rules judge the text; the number that it begins with is stored. */
  | { input: 'number'; rules: readonly ValidatorRule[]; maxLength: number; nextWhileWrong?: boolean }
  /** Free text, as typed. It may stay empty unless rules say otherwise. Without a label of its own it has one for screen readers. */
  | { input: 'text'; rules?: readonly ValidatorRule[]; spokenLabel?: TranslationKey }
  | { input: 'painLocations'; offersNone?: boolean }
  | { input: 'fingerJoints' };

/** A question of a report. `linked` only says which answers are removed when this one changes; `shows` decides what is visible. */
export type Row = FormQuestion &
  Input & {
    /** Without a condition: once the row before has been answered. */
    shows?: (given: Given) => boolean;
    /** Stands in the card of the row before, and only while that card shows; below a line if it has a label. */
    continuesCard?: boolean;
    /** Shows what is missing or wrong once the patient has been warned: beside the question, or with a red card, too. */
    marks?: 'question' | 'card';
    /** Offers Next from this answer on, also while others are missing; a press then brings the warning. */
    endsStep?: boolean | ((answer: FormAnswer) => boolean);

    /** What stands above the question, in this order; every text may use the label's arguments. */
    introduction?: TranslationKey;
    title?: TranslationKey;
    markup?: TranslationKey;
    subtitle?: TranslationKey;
    /** The question itself, where the label explains it. */
    heading?: TranslationKey;
    /** Below the label. */
    details?: TranslationKey;
    /** Ends with the notice of rights of the EQ-5D. */
    notice?: boolean;
  };
