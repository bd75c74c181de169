import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';

import { setStorageValue } from '@/core/storage/storage';

import { useActivityInfoModal } from './activityInfo';
import { parseInAppReview, shouldDisplayInAppReview } from './useInAppReview';
import { summaryOf, useWeeklySummaryModal } from './weeklySummary';

async function decided(rule: () => { shouldShow?: boolean }) {
  const queries = new QueryClient();
  const wrapper = ({ children }: PropsWithChildren) => <QueryClientProvider client={queries}>{children}</QueryClientProvider>;
  const { result } = renderHook(rule, { wrapper });
  await waitFor(() => expect(queries.isFetching()).toBe(0));
  return result.current.shouldShow;
}

test.each([
  ['on the second day of week 2', 2, 2, 12, 1, true],
  ['on the fourth day', 4, 2, 12, 1, true],
  ['on the first day', 1, 2, 12, 1, false],
  ['on the fifth day', 5, 2, 12, 1, false],
  ['in week 1', 2, 1, 12, 1, false],
  ['after a week without exercises', 2, 2, 12, 0, false],
  ['while the counts are unknown', 2, 2, 12, undefined, false],
  ['in a week whose summary was closed', 2, 2, 11, 1, false],
  ['while the week is unknown', undefined, undefined, undefined, 1, undefined],
])('the weekly summary %s', async (_when, day, week, id, completed, expected) => {
  await setStorageValue('WEEKLY_SUMMARY_LAST_SHOWN_PROTOCOL_WEEK_ID', 11);
  expect(await decided(() => useWeeklySummaryModal(day, week, id, completed))).toBe(expected);
});

test.each([
  [7, 7, '2a'],
  [6, 8, '2b'],
  [7, 10, '2c'],
  [3, 7, '2c'],
  [2, 5, '2d'],
])('%i of %i exercises: summary %s', (completed, total, version) => expect(summaryOf(completed / total).version).toBe(version));

test.each([
  ['hip', 8, 0, true],
  ['hip', 9, 0, false],
  ['hand', 5, 5, false],
  ['shoulder', 8, 10, false],
  ['elbow', 8, 0, false],
  [undefined, 8, 0, undefined],
])('equipment for %s in week %i, having seen week %i: %s', async (joint, week, seen, expected) => {
  await setStorageValue('SEEN_WEEK_ACTIVITY', seen);
  expect(await decided(() => useActivityInfoModal(week, joint))).toBe(expected);
});

test.each([
  ['{"set2":{"enabled":true,"day":3,"week":2}}', true],
  ['{"set2":{"enabled":false,"day":3,"week":2}}', false],
  ['{"set2":{"enabled":true,"day":"3","week":2}}', false],
  ['{"set1":{}}', false],
  ['not JSON', false],
  [undefined, false],
])('a review with the setting %s: %s', (text, expected) => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  expect(shouldDisplayInAppReview(parseInAppReview(text), { day: 3, week: 2, dayCompleted: true })).toBe(expected);
});
