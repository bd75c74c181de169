import dayjs, { type Dayjs } from 'dayjs';

import '@/localisation/dates'; // the languages in which dates are written
import { translate } from '@/localisation/translate';

import type { Market } from '../config/markets';
import type { SubscriptionPlan } from './usPlan';

export const getDateFormat = (market: Market) => (market === 'SE' ? 'DD MMMM, YYYY' : 'MMMM DD, YYYY');

/** A date without a time means that day in every time zone. Empty if there is none. */
export const getSubscriptionExpiryDate = (date: string, market: Market) => date && dayjs(date).format(getDateFormat(market));

/** The same day in figures. */
export const getShortExpiryDate = (date: string) => dayjs(date).format('L');

export const getSubscriptionExpiryDateFromTimestamp = (seconds: number, market: Market) =>
  dayjs.unix(seconds).format(getDateFormat(market));

/** Still false in the minute in which it ends. True without a valid date: such a plan was never paid for. */
const isOver = (end: Dayjs, now: Date) => !(end.diff(now, 'minute') >= 0);

export const isDateExpired = (date: string, now: Date) => isOver(dayjs(date), now);

/** `date` is shown as it stands. */
export const getCancelledSubscriptionText = (isExpired: boolean, date: string) =>
  isExpired
    ? translate('TRANSLATION.SUBSCRIPTION_DETAILS.CANCELLED_BODY_VALIDITY_EXPIRED')
    : translate('TRANSLATION.SUBSCRIPTION_DETAILS.CANCELLED_BODY', { date });

/** What a US patient reads of the free trial. The text of one that is over holds a link with the target "UPGRADE_PLAN". */
export function getTrialDetails({ expires_on }: Pick<SubscriptionPlan, 'expires_on'>, now: Date) {
  const end = dayjs(expires_on);
  if (isOver(end, now)) return { trialExpired: true, trialText: translate('TRANSLATION.SUBSCRIPTION_DETAILS.EXPIRED') };

  const count = end.diff(now, 'day') + 1;
  const day = translate(count === 1 ? 'TRANSLATION.SUBSCRIPTION_DETAILS.DAY' : 'TRANSLATION.SUBSCRIPTION_DETAILS.DAYS');
  return { trialExpired: false, trialText: translate('TRANSLATION.SUBSCRIPTION_DETAILS.TRIAL_DATE', { count, day }) };
}
