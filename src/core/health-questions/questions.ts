import type { TranslationKey } from '@/localisation/textKeys';
import type { translate } from '@/localisation/translate';
import type { JointOption } from '@/design-system/joints/joints';

import type { Tag } from './tag';

/** Gives its text when it is drawn, since it may name an earlier answer. Hand it the function of `useTranslate()`. */
export type DeferredText = (t: typeof translate) => string;

export interface HealthQuestionOption {
  /** What is stored as the answer. */
  id: string;
  translationKey: TranslationKey;
}

/** A joint of the picker. */
export interface JointHealthQuestionOption extends HealthQuestionOption, Pick<JointOption, 'icon'> {
  /** The week that an earlier treatment of the joint had reached, which may be 0; null when there was none. */
  course_week: number | null;
}

/** An option with parts of its own, such as a finger with its joints. */
export interface LinkedHealthQuestionOption extends HealthQuestionOption {
  linkedOptions: readonly { label: TranslationKey; value: string }[];
}

type Options = () => readonly HealthQuestionOption[];
/** Both ends count. */
export interface ValidRange {
  min: number;
  max: number;
}

/** One page of the intake. Each class has a view of its own. */
export abstract class HealthQuestionData {
  constructor(
    readonly tag: Tag,
    readonly title: DeferredText,
    /**
     * What follows, decided by the answers stored so far; STOP after the last question. Call it each time that the patient goes on,
     * and only then: it may also prepare the questions that follow.
     */
    readonly next: () => Tag,
    /** The progress bar's part, from 0 to 1. */
    readonly percentageDone: number,
  ) {}
}

/** An end for joints that are not treated. */
export class NoHealthQuestionData extends HealthQuestionData {
  constructor(
    tag: Tag,
    title: DeferredText,
    /** The text may hold links. */
    readonly body: TranslationKey,
    next: () => Tag,
    percentageDone: number,
  ) {
    super(tag, title, next, percentageDone);
  }
}

/** An end that sends the patient to a doctor first. */
export class RedFlagScreenData extends HealthQuestionData {
  constructor(
    tag: Tag,
    title: DeferredText,
    readonly subTitle: DeferredText,
    next: () => Tag,
    percentageDone: number,
  ) {
    super(tag, title, next, percentageDone);
  }
}

/** An end for pain that is too recent. */
export class NotChronicScreenData extends HealthQuestionData {
  constructor(
    tag: Tag,
    title: DeferredText,
    readonly subTitle: DeferredText,
    next: () => Tag,
    percentageDone: number,
  ) {
    super(tag, title, next, percentageDone);
  }
}

/** One of several options. */
export class MultipleChoiceHealthQuestionData extends HealthQuestionData {
  constructor(
    tag: Tag,
    title: DeferredText,
    readonly options: Options,
    next: () => Tag,
    percentageDone: number,
    /** A note below the options. */
    readonly subTitle?: DeferredText,
    readonly alertMsg?: DeferredText,
  ) {
    super(tag, title, next, percentageDone);
  }
}

/** The joint picker. */
export class SectionedHealthQuestionData extends HealthQuestionData {
  constructor(
    tag: Tag,
    title: DeferredText,
    readonly firstOptions: () => readonly JointHealthQuestionOption[],
    /** Options without a picture, below the others. */
    readonly secondOptions: Options,
    next: () => Tag,
    percentageDone: number,
    /** Whether questions and answers about the change of treatment stand below. */
    readonly faq: boolean,
  ) {
    super(tag, title, next, percentageDone);
  }
}

/** One of several options, some of which call for a doctor. */
export class RedFlagHealthQuestionData extends HealthQuestionData {
  constructor(
    tag: Tag,
    title: DeferredText,
    readonly options: Options,
    next: () => Tag,
    percentageDone: number,
    /** An explanation above the title. */
    readonly subTitle?: DeferredText,
    /** Buttons that go on by themselves instead of radio buttons. */
    readonly selectButtons?: boolean,
  ) {
    super(tag, title, next, percentageDone);
  }
}

/** One of several options, some of which mean that the pain is too recent. */
export class NotChronicHealthQuestionData extends HealthQuestionData {
  constructor(
    tag: Tag,
    title: DeferredText,
    readonly options: Options,
    next: () => Tag,
    percentageDone: number,
    /** An explanation above the title. */
    readonly subTitle: DeferredText,
  ) {
    super(tag, title, next, percentageDone);
  }
}

/** One or more of several options. */
export class MultipleAnswerHealthQuestionData extends HealthQuestionData {
  constructor(
    tag: Tag,
    title: DeferredText,
    readonly subTitle: DeferredText,
    readonly options: readonly HealthQuestionOption[],
    next: () => Tag,
    percentageDone: number,
  ) {
    super(tag, title, next, percentageDone);
  }
}

/** A level of pain from 0 to 10. */
export class PainSelectionHealthQuestionData extends HealthQuestionData {
  constructor(
    tag: Tag,
    title: DeferredText,
    next: () => Tag,
    readonly emptyErrorMessage: TranslationKey,
    percentageDone: number,
  ) {
    super(tag, title, next, percentageDone);
  }
}

/** Options with parts, for the left side and for the right. */
export class LinkedOptionsHealthQuestionData extends HealthQuestionData {
  constructor(
    tag: Tag,
    title: DeferredText,
    readonly subTitle: DeferredText,
    /** The names of the sides in the patient's language, left first. */
    readonly categories: readonly string[],
    readonly options: readonly LinkedHealthQuestionOption[],
    next: () => Tag,
    percentageDone: number,
  ) {
    super(tag, title, next, percentageDone);
  }
}

/** A typed date. */
export class DateInputHealthQuestionData extends HealthQuestionData {
  constructor(
    tag: Tag,
    title: DeferredText,
    next: () => Tag,
    readonly unit: string,
    readonly emptyErrorMessage: TranslationKey,
    readonly outOfRangeErrorMessage: TranslationKey,
    percentageDone: number,
  ) {
    super(tag, title, next, percentageDone);
  }
}

/** A date from the device's picker. */
export class DatePickerHealthQuestionData extends HealthQuestionData {
  constructor(
    tag: Tag,
    title: DeferredText,
    next: () => Tag,
    readonly unit: string,
    readonly emptyErrorMessage: TranslationKey,
    readonly outOfRangeErrorMessage: TranslationKey,
    percentageDone: number,
  ) {
    super(tag, title, next, percentageDone);
  }
}

/** A whole number. */
export class NumberInputHealthQuestionData extends HealthQuestionData {
  constructor(
    tag: Tag,
    title: DeferredText,
    next: () => Tag,
    readonly unit: string,
    readonly validRange: () => ValidRange,
    readonly emptyErrorMessage: TranslationKey,
    readonly outOfRangeErrorMessage: TranslationKey,
    percentageDone: number,
  ) {
    super(tag, title, next, percentageDone);
  }
}

/** A height in feet and inches; everything that comes in pairs has the feet first. */
export class FeetInchesInputHealthQuestionData extends HealthQuestionData {
  constructor(
    tag: Tag,
    title: DeferredText,
    next: () => Tag,
    readonly units: readonly [string, string],
    readonly validRange: () => readonly [ValidRange, ValidRange],
    readonly emptyErrorMessage: TranslationKey,
    readonly outOfRangeErrorMessages: readonly [TranslationKey, TranslationKey],
    percentageDone: number,
  ) {
    super(tag, title, next, percentageDone);
  }
}
