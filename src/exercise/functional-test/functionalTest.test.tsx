import { act, fireEvent, screen } from '@testing-library/react';

import { timeout } from '@/core/timeout';

import { openApp } from '../../../test/openApp';
import { plannedActivity } from '../../../test/plannedActivity';
import { playServer } from '../../../test/playServer';
import { feedbackOn, readRepetitions } from './repetitions';

const page = 'TRANSLATION.FUNCTIONAL_TEST_PAGE.FOLLOW_UP';

test.each([
  ['', undefined, undefined],
  ['-', undefined, undefined],
  ['-5', 5, undefined],
  ['2.', 2, undefined],
  ['0', 0, `${page}.LOW_NUMBER_MESSAGE`],
  ['07', 7, undefined],
  ['24', 24, undefined],
  ['25', 25, `${page}.HIGH_NUMBER_MESSAGE`],
  ['99', 35, `${page}.MAX_NUMBER_MESSAGE`],
])('"%s" counts as %s', (typed, count, feedback) => {
  expect(readRepetitions(typed)).toBe(count);
  expect(feedbackOn(count)).toBe(feedback);
});

test('the time is right although the app was hidden, and the count reaches the server', async () => {
  vi.spyOn(HTMLMediaElement.prototype, 'play').mockResolvedValue();
  const server = playServer({ 'GET protocol_weeks/current': 500, 'PUT activities/*': [500, 200] });
  const activity = plannedActivity(server, 'today', 'functional_test');
  const patient = await openApp(server, 'today', 'FunctionalTest', { activity });
  const start = await screen.findByTestId('startTimer', undefined, { timeout: 15_000 });

  vi.useFakeTimers({ shouldAdvanceTime: true });
  const pass = (seconds: number) => act(() => vi.advanceTimersByTimeAsync(seconds * 1000));
  fireEvent.click(start);
  await pass(5.5);
  expect(screen.getByText('Kör!')).toBeTruthy();
  fireEvent.click(screen.getByTestId('restartTest'));
  await pass(1.5);
  expect(screen.getByRole('timer').textContent).toBe('4');

  // The app is hidden for 25 seconds: no tick comes, and the clock goes on.
  const clock = performance.now.bind(performance);
  vi.spyOn(performance, 'now').mockImplementation(() => clock() + 25_000);
  await pass(0.5);
  await pass(0.5);
  expect(Number(screen.getByRole('timer').textContent?.slice(3))).toBeLessThan(10);
  await pass(10);
  fireEvent.click(screen.getByTestId('testDoneButton'));
  await pass(1);
  vi.useRealTimers();

  await patient.type('Hur många repetitioner gjorde du?', '12');
  await patient.press('Spara');
  await patient.press('OK');
  await timeout(300); // a button takes no second press before
  await patient.press('Spara');
  await screen.findByText('Tack', undefined, { timeout: 5000 });
  expect(server.received('PUT activities/*').map(({ body }) => body)).toEqual(Array(2).fill({ functionality: { repetitions: 12 } }));
}, 60_000);
