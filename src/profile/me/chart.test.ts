import { chartOf, improvement, smoothLine } from './chart';
import type { ReportPoint } from './reports';

const scale = [0, 5, 10, 15, 20];
const reports = (...points: [week: number, value: number][]) => points.map(([x, y]) => ({ x, y })) as [ReportPoint];

test.each([
  {
    title: 'one report',
    points: reports([4, 6]),
    goal: 2,
    series: reports([0, 6], [0.15, 6]),
    lastWeek: 5,
    weeks: [0, 1, 2, 3, 4, 5],
    values: scale,
  },
  { title: 'the first two weeks', points: reports([0, 7], [1, 5]), goal: null, lastWeek: 3, weeks: [0, 1, 2, 3], values: scale },
  { title: 'a long history', points: reports([5, 5], [12, 1]), goal: 20, lastWeek: 13, weeks: [0, 2, 4, 6, 8, 10, 12], values: scale },
  {
    title: 'a goal above the scale',
    points: reports([0, 7], [2, 9]),
    goal: 25,
    lastWeek: 3,
    weeks: [0, 1, 2, 3],
    values: [0, 5, 10, 15, 20, 25],
  },
  {
    title: 'a report above the scale',
    points: reports([0, 7], [3, 21]),
    goal: null,
    lastWeek: 4,
    weeks: [0, 1, 2, 3, 4],
    values: [0, 5, 10, 15, 20, 25],
  },
])('the chart of $title', ({ title: _title, points, goal, series = points, ...rest }) => {
  expect(chartOf(points, goal, scale)).toEqual({ series, ...rest });
});

test('the line never goes back in time, however long a report is missing', () => {
  const way = smoothLine(reports([0, 50], [100, 40], [110, 0], [120, 5])).match(/[\d.]+/g) ?? [];
  const across = way.filter((_, index) => index % 2 === 0).map(Number);
  for (let from = 0; from + 3 < across.length; from += 3) {
    const [a = 0, b = 0, c = 0, d = 0] = across.slice(from, from + 4);
    const curve = Array.from({ length: 11 }, (_, step) => step / 10).map(
      t => a * (1 - t) ** 3 + 3 * b * (1 - t) ** 2 * t + 3 * c * (1 - t) * t ** 2 + d * t ** 3,
    );
    expect(curve).toEqual(curve.toSorted((one, other) => one - other));
  }
});

test.each([
  [4, 2, '-50%'],
  [4, 5, '+25%'],
  [7, 7, '0%'],
  [8, 7, '-12%'],
  [0, 3, null],
])('from %i to %i the change is %s', (start, current, shown) => {
  expect(improvement(start, current)).toBe(shown);
});
