import { screen } from '@testing-library/react';

import { timeout } from '@/core/timeout';

import { openApp } from '../../../test/openApp';
import { plannedActivity } from '../../../test/plannedActivity';
import { playServer } from '../../../test/playServer';
import { slidesFor } from './slides';

test.each([
  ['UK', false, 5],
  ['SE', false, 6],
  ['SE', true, 7],
] as const)('in %s, with the shop open: %s, there are %i slides', (market, storeEnabled, count) => {
  expect(slidesFor(market, storeEnabled).map(({ id }) => id)).toEqual(Array.from({ length: count }, (_, index) => index + 1));
});

test('the last slide completes the introduction, and stays when that fails', async () => {
  const server = playServer({ 'PUT activities/*': [500, 200] });
  const activity = plannedActivity(server, 'intro', 'introduction');
  const patient = await openApp(server, 'intro', 'GetStarted', { activity });

  await screen.findByText('Nästa', undefined, { timeout: 15_000 });
  while (screen.queryByText('Nästa')) {
    await patient.press('Nästa');
    await timeout(310); // a button takes no second press before
  }
  await patient.press('KLAR');
  await patient.press('OK');
  await timeout(310);
  await patient.press('KLAR');
  await screen.findByText('Så enkelt är det!', undefined, { timeout: 5000 });
  expect(server.received('PUT activities/*')).toHaveLength(2);
}, 60_000);
