import type { ReportPoint } from './reports';

/** The highest value that the fixed steps of a chart reach. */
const highestFixed = 20;

/** Even steps from 0 that reach the highest value, no more of them than there is room for. */
export function stepsTo(highest: number, most = 8): number[] {
  const step = [1, 2, 5, 10, 20, 50, 100].find(size => Math.ceil(highest / size) < most) ?? highest;
  return Array.from({ length: Math.ceil(highest / step) + 1 }, (_, index) => index * step);
}

interface Chart {
  /** What the line goes through. */
  series: ReportPoint[];
  /** The last week that has room on the chart. */
  lastWeek: number;
  weeks: number[];
  values: number[];
}

/** Lays out the reports of a patient, first report first, with the value that they want to reach. */
export function chartOf(points: readonly [ReportPoint, ...ReportPoint[]], goal: number | null, fixedValues: readonly number[]): Chart {
  const [first] = points;
  const last = points.at(-1) ?? first;
  const lastWeek = Math.max(3, last.x + 1);
  const highest = Math.max(goal ?? 0, ...points.map(({ y }) => y));
  return {
    // One report alone is a short stub at the edge.
    series:
      points.length > 1
        ? [...points]
        : [
            { x: 0, y: first.y },
            { x: 0.15, y: first.y },
          ],
    lastWeek,
    weeks: last.x < 3 ? [0, 1, 2, 3] : stepsTo(lastWeek).filter(week => week <= lastWeek),
    values: highest > highestFixed ? stepsTo(highest) : [...fixedValues],
  };
}

const distance = (a: ReportPoint, b: ReportPoint) => Math.hypot(a.x - b.x, a.y - b.y);

/** The control point at `near` of the curve from `near` to `next`, with `before` on the other side. Missing weeks make no loops. */
function control(before: ReportPoint, near: ReportPoint, next: ReportPoint): ReportPoint {
  const [a, b] = [distance(before, near), distance(near, next)];
  if (a === 0 || b === 0) return near;
  const root = Math.sqrt(a * b);
  const bend = (from: number, at: number, to: number) => (at * (2 * a + 3 * root + b) - from * b + to * a) / (3 * (a + root));
  return { x: bend(before.x, near.x, next.x), y: bend(before.y, near.y, next.y) };
}

const text = (...points: ReportPoint[]) => points.map(({ x, y }) => `${x.toFixed(1)} ${y.toFixed(1)}`).join(' ');

/** The SVG path of a smooth line through all points (a centripetal Catmull-Rom spline). */
export function smoothLine(points: readonly ReportPoint[]): string {
  return points
    .map((point, index) => {
      const from = points[index - 1];
      if (!from) return `M${text(point)}`;
      const leave = control(points[index - 2] ?? from, from, point);
      const arrive = control(points[index + 1] ?? point, point, from);
      return `C${text(leave, arrive, point)}`;
    })
    .join('');
}

/** By how many per cent the value has changed; nothing when it began at 0. */
export function improvement(start: number, current: number): string | null {
  if (start === 0) return null;
  const percent = Math.round((current / start) * 100 - 100);
  return `${percent > 0 ? '+' : ''}${percent}%`;
}
