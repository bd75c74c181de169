import { renderHook } from '@testing-library/react';

import { analytics } from '@/platform/analytics';

import { Status } from '../root/status';
import { AnalyticEvents } from '../telemetry/analyticEvents';
import { useStartupTimeTracker } from './useStartupTimeTracker';

const { NONE, LOADING, NORMAL, REFRESHING, TRANSIENT_LOAD_ERROR } = Status;

test.each([
  [[NONE, LOADING, NORMAL, REFRESHING, NORMAL], 1],
  [[NONE, LOADING, TRANSIENT_LOAD_ERROR, LOADING, NORMAL], 0],
])('%j tells of %i starts', (statuses, count) => {
  const track = vi.spyOn(analytics, 'track');
  const { rerender } = renderHook(useStartupTimeTracker, { initialProps: NONE });
  for (const status of statuses) rerender(status);
  expect(track.mock.calls.filter(([name]) => name === AnalyticEvents.PERFORMANCE.STARTUP)).toHaveLength(count);
  track.mockRestore();
});
