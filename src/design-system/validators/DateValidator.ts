import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);

/** A text is a date of the calendar, written exactly in the format. */
export const DateValidator = {
  validate(value: unknown, { format = 'YYYY-MM-DD' }: { format?: string } = {}) {
    if (typeof value !== 'string' || !dayjs(value, format, true).isValid()) throw 'DateValidator.error';
  },
} as const;
