import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { getStorageValue } from '@/core/storage/storage';

import { openApp } from '../../../test/openApp';
import { plannedActivity } from '../../../test/plannedActivity';
import { playServer } from '../../../test/playServer';

const stored = () => getStorageValue('PHYSICAL_EXAMINATION_ACTIVITY_STATE');

test('"Not yet" asks about an appointment from the second time on, until one is booked', async () => {
  const server = playServer();
  const activity = plannedActivity(server, 'intro', 'physical_examination');
  const patient = await openApp(server, 'intro', 'PhysicalExamination', { activity });
  const closed = () => waitFor(() => expect(screen.queryByText('Jag har blivit undersökt')).toBeNull(), { timeout: 5000 });
  const openAgain = async () => userEvent.click(await screen.findByText('Gör en fysisk undersökning'));

  await screen.findByText('Inte än', undefined, { timeout: 15_000 });
  await patient.press('Inte än');
  await closed();
  await waitFor(async () => expect(await stored()).toBe('showed'));

  await openAgain();
  await patient.press('Inte än');
  await screen.findByText(/undersökning av ditt högra knä/);
  await patient.press('Jag väntar på min tid');
  await closed();
  await waitFor(async () => expect(await stored()).toBe('booked'));

  await openAgain();
  await patient.press('Inte än');
  await closed();
  expect(screen.queryByText('Har du redan bokat en tid?')).toBeNull();
}, 60_000);
