import { screen } from '@testing-library/react';

import { openApp } from '../../../test/openApp';
import { plannedActivity } from '../../../test/plannedActivity';
import { playServer } from '../../../test/playServer';

test('a patient can go on although nothing is known of the physiotherapist', async () => {
  const server = playServer({ 'GET therapists': { answer: 'none' } });
  const activity = plannedActivity(server, 'intro', 'meet_your_pt');
  const patient = await openApp(server, 'intro', 'MeetYourPhysio', { activity });

  await screen.findByRole('button', { name: 'OK' }, { timeout: 30_000 });
  await patient.press('OK');
  await screen.findByText('Klart!', undefined, { timeout: 5000 });
  expect(server.received('PUT activities/*').map(({ path }) => path)).toEqual([expect.stringMatching(new RegExp(`/${activity.id}$`))]);
}, 60_000);
