import { held } from '@/platform/held';

/** The language of dates. Their formatters come with the first screen that shows a date, and follow it. */
export const timeLocale = held('en-US');

export function updateTimeLocale(tag: string) {
  if (tag !== timeLocale.get()) timeLocale.set(tag);
}
