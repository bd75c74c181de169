import { trialDaysLeft, treatmentDaysLeft } from './daysLeft';
import { todayHeaders, type DayState } from './todayHeaders';

const day: DayState = {
  state: 'in_treatment',
  week: 3,
  day: 3,
  alerts: [],
  notCompletedActivitiesToday: 3,
  completedActivitiesToday: 0,
  regularScheduledActivities: 3,
  dayCompleted: false,
  missedExercisesTodo: 0,
  hasPaymentActivity: false,
  stripeSubscription: null,
  inSelfCare: false,
  isWaitingForCustomTreatment: false,
};
const overdue = { day: 8, alerts: ['week_due'] };
const many = { notCompletedActivitiesToday: 6, regularScheduledActivities: 6 };

test.each<[what: string, Partial<DayState>, header: string, subHeader: string, extra?: string, count?: number]>([
  ['nothing done yet', {}, 'NOT_BLOCKED', 'NOT_BLOCKED.NO_COMPLETED', '', 3],
  ['one done', { completedActivitiesToday: 1, missedExercisesTodo: 1 }, 'NOT_BLOCKED', 'NOT_BLOCKED.HAS_COMPLETED', '', 3],
  ['one missed yesterday', { missedExercisesTodo: 1 }, 'NOT_BLOCKED', 'NOT_BLOCKED.NO_COMPLETED', 'CATCH_UP2', 3],
  ['a lot to do', many, 'NOT_BLOCKED', 'NOT_BLOCKED.NO_COMPLETED', 'MANY_UNCOMPLETED', 6],
  ['a lot, payment too', { ...many, hasPaymentActivity: true }, 'NOT_BLOCKED', 'NOT_BLOCKED.NO_COMPLETED', 'MANY_UNCOMPLETED_INCL_PAY', 6],
  ['week overdue', overdue, 'BLOCKED', 'BLOCKED.SUBHEADER'],
  ['alert told twice', { day: 8, alerts: ['week_due', 'week_due'] }, 'NOT_BLOCKED', 'NOT_BLOCKED.NO_COMPLETED'],
  ['alert on day 7', { ...overdue, day: 7 }, 'NOT_BLOCKED', 'NOT_BLOCKED.NO_COMPLETED'],
  [
    'self-care overdue',
    { ...overdue, inSelfCare: true, stripeSubscription: 'past_due' },
    'REJOIN_SELFCARE_BLOCKED',
    'REJOIN_SELFCARE_BLOCKED.SUBHEADER',
  ],
  ['introduction week', { ...overdue, week: 0 }, 'NOT_BLOCKED', 'NOT_BLOCKED.INTRODUCTION'],
  ['all done', { dayCompleted: true }, 'COMPLETED', 'COMPLETED.NOT_INTRODUCTION'],
  ['all done, two missed', { dayCompleted: true, missedExercisesTodo: 2 }, 'COMPLETED', 'COMPLETED.CATCH_UP', '', 2],
  ['all done, overdue', { ...overdue, dayCompleted: true }, 'COMPLETED', 'COMPLETED.RESTART_TOMORROW'],
  ['waiting for a plan', { dayCompleted: true, state: 'in_introduction', isWaitingForCustomTreatment: true }, 'NOT_BLOCKED', ''],
])('%s', (_what, changes, header, subHeader, extra, count) => {
  const choice = todayHeaders({ ...day, ...changes });
  expect(choice.header).toBe(`TRANSLATION.ACTIVITIES_TODAY.HEADERS.${header}`);
  expect(choice.subHeader).toBe(subHeader && `TRANSLATION.ACTIVITIES_TODAY.SUB_HEADERS.${subHeader}`);
  if (extra !== undefined) expect(choice.subHeaderExtra.split('.').at(-1)).toBe(extra);
  if (count !== undefined) expect(choice.subHeaderParam).toBe(count);
});

test('trial days are calendar days, also over a change of the clock', () => {
  const left = (now: string) => trialDaysLeft('2026-03-20', '2026-04-03', new Date(now));
  expect([left('2026-03-20T08:00'), left('2026-03-30T00:10'), left('2026-04-02T23:50')]).toEqual([14, 4, 1]);
});

test.each([
  ['2026-05-07T09:00', 3],
  ['2026-05-09T00:30', 1],
  ['2026-05-09T23:59', 0],
  ['2026-05-11T12:00', -1],
])('at %s a treatment that ends on 10 May has %s days left', (now, days) => {
  expect(treatmentDaysLeft('2026-05-10', new Date(now))).toBe(days);
});
