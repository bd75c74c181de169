import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { timeout } from '@/core/timeout';
import { permissions } from '@/platform/permissions';

import { openApp } from '../../../test/openApp';
import { playServer } from '../../../test/playServer';

afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

/** Below the patient's own. */
const rows = () =>
  screen
    .getAllByTestId(/Item$/)
    .slice(1)
    .map(row => row.textContent);
const playMarket = (market: string) => vi.stubGlobal('platformSettings', { BUILD_FOR_MARKET: market });

test.each([
  ['selfcare', '', ['Notiser', 'Prenumeration', 'Kvitton', 'Om appen', 'Svenska', 'Appuppdateringar', 'Support']],
  ['clinic', '', ['Notiser', 'Betalning och frikort', 'Om appen', 'Svenska', 'Appuppdateringar', 'Support']],
  ['us', 'US', ['Notifications', 'Subscription', 'About', 'English', 'App updates', 'Support']],
  ['us-covered', 'US', ['Notifications', 'Insurance', 'About', 'English', 'App updates', 'Support']],
])('%s sees the settings that concern them', async (patient, market, expected) => {
  playMarket(market);
  await openApp(playServer(), patient, 'Settings');
  await waitFor(() => expect(rows()).toEqual(expected));
});

test('a plan that cannot be looked up is told, leaves the other settings, and is looked up anew when the patient comes back', async () => {
  playMarket('US');
  const server = playServer({ 'GET subscriptions/current': 500 });
  const { press } = await openApp(server, 'us', 'Settings');
  await screen.findByText(/couldn’t load your subscription/);
  expect(rows()).toEqual(['Notifications', 'About', 'English', 'App updates', 'Support']);

  await press('About');
  await server.request('/dev/rules', { method: 'DELETE' });
  await press('Back');
  await screen.findByText('Subscription');
});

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

  check.mockResolvedValue(['unavailable']);
  await comeBack();
  expect(screen.queryByRole('switch', { name: 'Pushnotiser' })).toBeNull();
});

test.each([
  ['123456', false, '0 kr per vårdsamtal', /Ditt frikort täcker patientavgiften/],
  ['123456', true, '250 kr per vårdsamtal', /Lägg till ett betalkort för att betala/],
  ['', false, '250 kr per vårdsamtal', /Lägg till ett betalkort för att betala/],
])('an exemption card frees from the fee only while it is valid (number: "%s", expired: %s)', async (card_number, expired, fee, text) => {
  const server = playServer({ 'GET exemption_cards': [{ card_number, expiration_date: '2026-03-01', expired }] });
  await openApp(server, 'clinic', 'Settings', { screen: 'PaymentMethod' });
  await screen.findByText(fee);
  await screen.findByText(text);
});
