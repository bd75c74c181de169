import type { AvailableJoints } from '../treatment/availableJoints';
import { getEnabledOptions } from './jointOptions';

test('joints are offered as the server says, with the week of an earlier treatment, which may be 0', () => {
  const available: AvailableJoints = { hip: true, knee: true, lower_back: false, hand: false, shoulder: false, neck: false, foot: true };
  const previous = [
    { location: 'knee', course_week: 0 },
    { location: 'knee', course_week: 14 },
    { location: 'foot', course_week: null },
  ];
  expect(getEnabledOptions(available, previous).map(({ id, course_week }) => [id, course_week])).toEqual([
    ['hip', null],
    ['knee', 0],
    ['foot', null],
  ]);
});
