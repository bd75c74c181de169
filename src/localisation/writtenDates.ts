import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

import './dates'; // the languages in which dates are written

dayjs.extend(customParseFormat);

/** Reads back what `localizedBirthDate` wrote. */
export function readBirthDate(text: string, formats: readonly string[] = ['LL', 'YYYY-MM-DD']) {
  const fitting = formats.map(format => dayjs.utc(text, format, true)).find(date => date.isValid());
  return (fitting ?? dayjs.utc(text)).format('YYYY-MM-DD');
}

/** Null unless the whole text is a date in this format: 31/02 is none. */
export function readDate(text: string, format: string) {
  const date = dayjs(text, format, true);
  return date.isValid() ? date.format('YYYY-MM-DD') : null;
}
