import { dayOfTreatment } from './protocolWeek';

test.each([
  ['2026-03-27', '2026-03-27', 1],
  ['2026-03-27', '2026-04-02', 7], // across the change to summer time
  ['2026-03-27', '2026-04-04', 9],
  ['2026-03-28', '2026-03-27', 0],
])('a week from %s is on %s at day %i', (start, today, day) => {
  expect(dayOfTreatment(start, today)).toBe(day);
});
