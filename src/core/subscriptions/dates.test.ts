import { loadTexts } from '@/localisation/tables';
import { updateTimeLocale } from '@/localisation/timeLocale';
import { updateTranslationLocale } from '@/localisation/translate';

import { getShortExpiryDate, getSubscriptionExpiryDate, getTrialDetails } from './dates';

beforeAll(async () => {
  await loadTexts('en-US', { signedIn: true });
  updateTranslationLocale('en-US');
});

beforeEach(() => {
  vi.useFakeTimers({ now: new Date('2026-03-04T22:00:00Z') });
  return () => void vi.useRealTimers();
});

test.each([
  ['2026-03-04T21:59:30Z', 'You have 1 day left on your free trial.'],
  ['2026-03-04T22:30:00Z', 'You have 1 day left on your free trial.'],
  ['2026-03-06T10:00:00Z', 'You have 2 days left on your free trial.'],
  ['2026-03-06T22:00:00Z', 'You have 3 days left on your free trial.'],
  ['2026-03-04T21:58:59Z', 'Your free trial has expired. <a href="UPGRADE_PLAN">Upgrade your plan</a> to continue.'],
])('a trial until %s reads "%s"', (expires_on, text) => expect(getTrialDetails({ expires_on }, new Date()).trialText).toBe(text));

test('dates are in the language of the app, whatever was shown before', () => {
  updateTimeLocale('sv-SE');
  expect([getSubscriptionExpiryDate('2027-01-16', 'SE'), getShortExpiryDate('2027-01-16')]).toEqual(['16 januari, 2027', '2027-01-16']);
});
