import dayjs, { type ConfigType } from 'dayjs';
import fr from 'dayjs/locale/fr';
import sv from 'dayjs/locale/sv';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import calendar from 'dayjs/plugin/calendar';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';
import utc from 'dayjs/plugin/utc';

import { capitalizeFirstLetter } from '@/design-system/links/StringUtils';

import { localTypeFromLocal, ServerLocale } from './locales';
import { timeLocale } from './timeLocale';

dayjs.extend(utc);
dayjs.extend(localizedFormat);
dayjs.extend(advancedFormat);
dayjs.extend(relativeTime);
dayjs.extend(calendar);

// The library says "Yesterday at" in English alone.
const calendarWords = {
  sv: {
    sameDay: '[i dag] LT',
    nextDay: '[i morgon] LT',
    lastDay: '[i går] LT',
    nextWeek: '[på] dddd LT',
    lastWeek: '[i] dddd[s] LT',
    sameElse: 'L',
  },
  fr: {
    sameDay: '[aujourd’hui à] LT',
    nextDay: '[demain à] LT',
    lastDay: '[hier à] LT',
    nextWeek: 'dddd [à] LT',
    lastWeek: 'dddd [dernier à] LT',
    sameElse: 'L',
  },
};
dayjs.locale({ ...sv, calendar: calendarWords.sv } as ILocale, undefined, true);
dayjs.locale({ ...fr, calendar: calendarWords.fr } as ILocale, undefined, true);

type DateLocale = 'en' | 'sv' | 'fr';

/** A point in time: a text without an offset counts as UTC. It is shown in the device's time zone. */
const local = (instant: ConfigType) => dayjs.utc(instant).local();

/** Functions of their own for each language and time zone: components draw anew only what a new function writes. */
export const createDates = () => ({
  setLanguage: (code: DateLocale) => {
    dayjs.locale(code);
  },

  localizedDateFormatCompact: (instant: ConfigType) => local(instant).format('L'),
  unixLocalizedDateFormatCompact: (seconds: number) => dayjs.unix(seconds).format('L'),
  localizedDateFormatHM: (instant: ConfigType) => local(instant).format('LT'),
  /** A time on the patient's wall, held in UTC so that no time zone moves it. */
  wallTime: (time: Date, uses24HourClock: boolean) => dayjs.utc(time).format(uses24HourClock ? 'HH:mm' : 'h:mm A'),
  localizedDateFormatLong: (instant: ConfigType) => local(instant).format('LL'),
  localizedDateFormatDM: (instant: ConfigType) => local(instant).format('dddd D MMMM'),
  /** Stands alone, as a heading does: "I går 22:23". */
  calendar: (instant: ConfigType, today?: string) => capitalizeFirstLetter(local(instant).calendar(today)),
  ISODate: (instant: ConfigType) => local(instant).format('YYYY-MM-DD'),
  monthAbbreviated: (instant: ConfigType) => local(instant).format('MMM'),
  dayOfWeek: (instant: ConfigType) => local(instant).format('dddd'),
  dayOfMonth: (instant: ConfigType) => local(instant).format('Do'),
  dateTimeAbbreviated: (instant: ConfigType) => local(instant).format('MMM Do YYYY [at] h:mm a'),
  /** Stands alone with its suffix, while the bare span belongs into a sentence. */
  timeFromNow: (instant: ConfigType, withSuffix = true) =>
    withSuffix ? capitalizeFirstLetter(local(instant).fromNow()) : local(instant).fromNow(true),

  /** Birthdays are calendar dates: no time zone ever moves them. */
  localizedBirthDate: (date: ConfigType) => dayjs.utc(date).format('LL'),
  yearsFromNow: (years: number) => dayjs().add(years, 'year').toDate(),
});
const formatter = createDates();
export default formatter;

const dateLocales: Partial<Record<ServerLocale, DateLocale>> = { [ServerLocale.SV_SE]: 'sv', [ServerLocale.FR_FR]: 'fr' };

/** Month names and date order follow the app's language where the service writes dates in it, else they are English. */
function followLanguage() {
  const server = localTypeFromLocal(timeLocale.get());
  formatter.setLanguage((server && dateLocales[server]) ?? 'en');
}
followLanguage();
timeLocale.subscribe(followLanguage);
