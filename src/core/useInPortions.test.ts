import { act, renderHook } from '@testing-library/react';

import { useInPortions } from './useInPortions';

test('all rows of a long list are drawn in the end, and stay when others come or the last one goes', () => {
  vi.useFakeTimers();
  const rows = Array.from({ length: 30 }, (_, id) => ({ id }));
  const { result, rerender } = renderHook(({ all }) => useInPortions(all, 6), { initialProps: { all: rows.slice(0, 0) } });
  const pass = () => act(() => void vi.advanceTimersByTime(1000));
  pass();

  rerender({ all: rows });
  expect(result.current).toHaveLength(6);
  for (let portions = 0; portions < 6; portions++) pass();
  expect(result.current).toEqual(rows);

  const withNews = [{ id: 30 }, ...rows];
  rerender({ all: withNews });
  expect(result.current).toEqual(withNews);
  pass();
  rerender({ all: withNews.slice(0, -1) });
  expect(result.current).toEqual(withNews.slice(0, -1));
  vi.useRealTimers();
});
