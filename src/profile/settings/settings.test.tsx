import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { timeout } from '@/core/timeout';
import { permissions } from '@/platform/permissions';

import { openApp } from '../../../test/openApp';
import { playServer } from '../../../test/playServer';

afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

test.each([
  ['selfcare', 200, ['Notiser', 'Prenumeration', 'Kvitton', 'Om appen', 'Svenska', 'Appuppdateringar', 'Support']],
  ['clinic', 200, ['Notiser', 'Betalning och frikort', 'Om appen', 'Svenska', 'Appuppdateringar', 'Support']],
  ['us', 200, ['Notifications', 'Subscription', 'About', 'English', 'App updates', 'Support']],
  ['us-covered', 200, ['Notifications', 'Insurance', 'About', 'English', 'App updates', 'Support']],
  ['us', 500, ['Notifications', 'About', 'English', 'App updates', 'Support']],
])(
  '%s, where the plan is answered with %i, sees the settings that concern them',
  async (patient, status, rows) => {
    vi.stubGlobal('platformSettings', patient.startsWith('us') ? { BUILD_FOR_MARKET: 'US' } : {});
    const server = playServer(status === 200 ? {} : { 'GET subscriptions/current': status });
    await openApp(server, patient, 'Settings');
    await waitFor(() => {
      const shown = screen.getAllByTestId(/Item$/).map(row => row.textContent);
      expect(shown.slice(1)).toEqual(rows);
    });
    expect(Boolean(screen.queryByText(/couldn’t load your subscription/))).toBe(status !== 200);
  },
  30_000,
);

test('a reminder on the device is on only while the device allows it, and offers the way there', async () => {
  const server = playServer();
  const profile = server.world.byEmail('today@example.com')?.user.patient_profile;
  if (profile) profile.daily_reminder_enabled = true;
  const check = vi.spyOn(permissions, 'check').mockResolvedValue(['blocked']);
  vi.spyOn(permissions, 'request').mockResolvedValue(['granted']);
  const patient = await openApp(server, 'today', 'Settings', { screen: 'NotificationSettings' });
  const find = (checked: boolean) => screen.findByRole('switch', { name: 'Pushnotiser', checked });
  async function press(isOn: boolean) {
    await act(() => timeout(310)); // a sooner press would count as a slip of the finger
    fireEvent.click(await find(isOn));
  }
  const comeBack = () => act(async () => void document.dispatchEvent(new Event('visibilitychange')));

  await press(false);
  await patient.press('Hoppa över');

  check.mockResolvedValue(['denied']);
  await comeBack();
  await press(false);
  await find(true);
  expect(server.received('PUT patients/101')).toHaveLength(0);

  check.mockResolvedValue(['granted']);
  await comeBack();
  await press(true);
  await find(false);
  await waitFor(() =>
    expect(server.received('PUT patients/101').at(-1)?.body).toEqual({ patient_profile: { daily_reminder_enabled: false } }),
  );
}, 30_000);
