import { configure, fireEvent, screen, waitFor } from '@testing-library/react';

import { getStorageValue } from '@/core/storage/storage';

import { openApp } from '../../../test/openApp';
import { playServer } from '../../../test/playServer';

vi.setConfig({ testTimeout: 40_000 });
configure({ asyncUtilTimeout: 5000 });

test.each([
  ['the time on the wheel', 'Spara', '07:30'],
  ['after a touch beside the wheel the time it stood at', 'Stäng', '10:00'],
])('saved is %s, whatever the time zone', async (_what, button, time) => {
  vi.stubEnv('TZ', 'America/New_York');
  const server = playServer({ 'GET protocol_weeks/current': 500 }); // else last week's summary opens over everything
  vi.stubGlobal('Notification', { permission: 'granted' });
  const patient = await openApp(server, 'today', 'DailyNotificationReminder', { weekNumber: 3 });

  await patient.press('Välj tid');
  const hour = await screen.findByTestId('timePicker-hour');
  expect(hour).toHaveProperty('value', '10');
  fireEvent.change(hour, { target: { value: '7' } });
  fireEvent.change(screen.getByTestId('timePicker-minute'), { target: { value: '30' } });
  await patient.press(button);

  await screen.findByText('Tiden är vald!');
  expect(server.received('PUT /web/patients/*').at(-1)?.body).toEqual({
    patient_profile: { daily_reminder_time: time, daily_reminder_enabled: true },
  });
  await waitFor(async () => expect(await getStorageValue('DAILY_NOTIFICATION_REMINDER')).toEqual({ state: 'never', weekNumber: 3 }));
});
