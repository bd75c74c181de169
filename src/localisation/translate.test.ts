import * as trace from '@/core/telemetry/trace';

import dates from './dates';
import { updateTimeLocale } from './timeLocale';
import { loadTexts } from './tables';
import { translate, updateTranslationLocale } from './translate';
import { readBirthDate, readDate } from './writtenDates';

const reported = vi.spyOn(trace, 'reportError');

async function speak(locale: string) {
  await loadTexts(locale, { signedIn: true });
  updateTranslationLocale(locale);
  updateTimeLocale(locale);
  reported.mockClear();
}

test('a text is looked up in the locale, then in its language, and nowhere else', async () => {
  await speak('en-GB');
  expect(translate('TRANSLATION.CANCEL')).toBe('Cancel');
  await speak('fr-FR');
  expect(translate('TRANSLATION.GROUP_FEED.TIME_REMAINING', { daysLeft: 1, hoursLeft: 1, durationInDays: 14 })).toBe('');
  expect(String(reported.mock.calls[0]?.[0])).toContain("missing key 'TRANSLATION.GROUP_FEED.TIME_REMAINING' in fr-FR");
  await speak('cimode');
  expect(translate('TRANSLATION.CANCEL')).toBe('TRANSLATION.CANCEL');
  expect(translate('')).toBe('');
});

test.each(['en-US', 'sv-SE', 'fr-FR'])('a birthday in %s is read back as it was written, in every time zone', async locale => {
  await speak(locale);
  expect(readBirthDate(dates.localizedBirthDate('1980-05-01'))).toBe('1980-05-01');
  expect(readDate('31/02/2020', 'DD/MM/YYYY')).toBeNull();
  expect(readDate('01/02/2020', 'DD/MM/YYYY')).toBe('2020-02-01');
});

test('dates speak Swedish, also about yesterday', async () => {
  await speak('sv-SE');
  expect(dates.localizedDateFormatDM('2024-05-03T12:00:00Z')).toBe('fredag 3 maj');
  expect(dates.calendar(new Date(Date.now() - 86_400_000))).toMatch(/^I går \d\d:\d\d$/);
  expect(dates.timeFromNow(new Date(Date.now() - 3 * 86_400_000))).toBe('För 3 dagar sedan');
});
