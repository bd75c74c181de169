export interface DateParts {
  year: number;
  month: number;
  day: number;
}

export const twoDigits = (part: number) => String(part).padStart(2, '0');

export const daysIn = (year: number, month: number): number => new Date(Date.UTC(year, month, 0)).getUTCDate();

export function partsOf(date: string): DateParts {
  const [year = 0, month = 1, day = 1] = date.split('-').map(Number);
  return { year, month, day };
}

/** The 31st gives way when the month gets shorter, and the result stays between the limits. */
export function dateFrom({ year, month, day }: DateParts, min: string, max: string): string {
  const date = `${String(year).padStart(4, '0')}-${twoDigits(month)}-${twoDigits(Math.min(day, daysIn(year, month)))}`;
  if (date < min) return min;
  return date > max ? max : date;
}
