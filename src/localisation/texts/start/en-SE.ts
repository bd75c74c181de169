import type { Texts } from '../../textKeys';

export default {} satisfies Texts;

/** Texts that this language needs although its first edition did without them. */
export const added = {
  'INPUT_PLACEHOLDER.DATE': 'YYYY-MM-DD',
  'INPUT_PLACEHOLDER.DATE_HELPTEXT': 'For example 1960-04-27',
} satisfies Texts;
