import type { Texts } from '../../textKeys';

export default {
  'INPUT_PLACEHOLDER.DATE': 'YYYY-MM-DD',
  'INPUT_PLACEHOLDER.DATE_HELPTEXT': 'For example 1960-04-27',
} satisfies Texts;
