import type { TranslationKey } from '@/localisation/textKeys';

/** More than this nobody does properly. */
const MOST = 35;

/** The count that was typed; other signs than digits can't be entered. */
export function readRepetitions(text: string): number | undefined {
  const [digits] = /\d+/.exec(text) ?? [];
  return digits === undefined ? undefined : Math.min(Number(digits), MOST);
}

export function feedbackOn(count: number | undefined): TranslationKey | undefined {
  if (count === 0) return 'TRANSLATION.FUNCTIONAL_TEST_PAGE.FOLLOW_UP.LOW_NUMBER_MESSAGE';
  if (count === undefined || count < 25) return undefined;
  return count < MOST
    ? 'TRANSLATION.FUNCTIONAL_TEST_PAGE.FOLLOW_UP.HIGH_NUMBER_MESSAGE'
    : 'TRANSLATION.FUNCTIONAL_TEST_PAGE.FOLLOW_UP.MAX_NUMBER_MESSAGE';
}
