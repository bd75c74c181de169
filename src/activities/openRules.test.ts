import '@/exercise/openRules';
import type { Activity } from '@/core/activities/activity';
import type { AppConfig } from '@/core/config/appConfig';

import { feedbackFor, type Feedback } from './openRules';

const market = {} as AppConfig;
const untouched = { libraryItem: false, missedExercises: false, locked: false, selfcarePolling: false };
const done = { completed_on: '2026-03-02' };
const locked = { locked: true };
const paying = { selfcarePolling: true };

test.each<[Activity['type'], object, Feedback | undefined]>([
  ['weekly_health_report', {}, undefined],
  ['weekly_health_report', { completed_on: '' }, undefined],
  ['weekly_health_report', done, 'done'],
  ['weekly_health_report', locked, 'locked'],
  ['weekly_health_report', { ...locked, ...done }, 'locked'],
  ['weekly_health_report', paying, undefined],
  ['exercise', done, 'library'],
  ['exercise', { ...locked, ...done }, 'library'],
  ['exercise', locked, 'locked'],
  ['exercise', { ...done, libraryItem: true }, 'done'],
  ['text_lesson', done, 'library'],
  ['self_care_activation', locked, undefined],
  ['self_care_activation', paying, 'polling'],
  ['update_payment_method', { ...locked, ...paying, ...done }, 'polling'],
  ['update_payment_method', { ...locked, ...done }, 'done'],
  ['physical_examination', locked, undefined],
  ['physical_examination', { ...locked, ...paying }, 'polling'],
])('a tap on %s with %o: %s', (type, { completed_on = null, ...options }: { completed_on?: string | null }, expected) => {
  const activity = { id: 1, type, required: true, completed_on } as Activity;
  expect(feedbackFor(activity, { ...untouched, ...options }, market)).toBe(expected);
});
