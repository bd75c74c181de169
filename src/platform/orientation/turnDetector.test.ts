import { createTurnDetector } from './turnDetector';
import type { Orientation } from './types';

test('only a clear turn that lasts is reported, once; a phone on the table turns nothing', () => {
  const reports: Orientation[] = [];
  const detect = createTurnDetector(to => reports.push(to));
  const hold = (x: number, y: number, from: number, to: number) => {
    for (let now = from; now <= to; now += 200) detect(x, y, now);
  };
  hold(0, -1, 0, 1_000);
  hold(-1, 0, 1_200, 1_400); // a shake
  hold(0, -0.6, 1_600, 3_000); // leant back
  hold(0, -1, 3_200, 4_200);
  hold(-1, 0, 4_400, 5_400);
  hold(1, 0, 5_600, 6_600);
  expect(reports).toEqual(['portrait', 'landscape-left', 'landscape-right']);

  hold(0, 0, 6_800, 60_000); // flat
  hold(1, 0, 60_200, 61_200);
  expect(reports.slice(3)).toEqual(['landscape-right']);
});
