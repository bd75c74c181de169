import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import type { Appointment } from '@/core/appointments/appointment';

import { openApp } from '../../../test/openApp';
import { playServer } from '../../../test/playServer';

async function openDetails(more: Partial<Appointment>, isPreviousAppointment = false) {
  const server = playServer();
  const account = server.world.byEmail('booking@example.com');
  const appointment = Object.assign(account?.appointments[0] as Appointment, more);
  const patient = await openApp(server, 'booking', 'AppointmentDetails', { appointment: { ...appointment }, isPreviousAppointment });
  await screen.findByText('Typ av möte');
  return { server, patient, account };
}
const isPressable = (name: string) => {
  const button = screen.queryByRole('button', { name });
  return Boolean(button) && button?.getAttribute('aria-disabled') !== 'true';
};

/** The shop's tab holds a page too, which may come first. */
const bookingPage = () =>
  waitFor(() => document.querySelector<HTMLIFrameElement>('iframe[src*="/booking/"]') ?? Promise.reject(new Error('no page yet')));

test('a fee is shown as patients write it, and asks for payment details', async () => {
  await openDetails({ cents: 199_000, currency: 'sek', payment_method: 'bank_card' });
  expect(screen.getByText('1.990,00 kr')).toBeTruthy();
  expect(screen.getByText('Betalkort')).toBeTruthy();
  await screen.findByRole('button', { name: 'Lägg till betalsätt' });
  expect(['Ändra eller avboka', 'OK'].map(isPressable)).toEqual([true, false]);
});

test('an appointment that is over can only be read', async () => {
  await openDetails({ cents: 0 }, true);
  expect(['Lägg till betalsätt', 'Ändra eller avboka', 'OK'].map(isPressable)).toEqual([false, false, true]);
});

test.each([
  ['http://localhost:3000', true],
  ['http://localhost:4000', false],
])('a page at %s learns who the patient is, and is believed: %s', async (origin, isTrusted) => {
  const { server, patient, account } = await openDetails({ modify_appointment_url: `${origin}/booking/17` });
  await patient.press('Ändra eller avboka');
  const frame = await bookingPage();
  expect(document.cookie.includes('rkv_auth_id_token=')).toBe(isTrusted);

  const asked = () => server.received('GET appointments/current').length;
  const before = asked();
  const post = (data: string) =>
    act(() => void window.dispatchEvent(new MessageEvent('message', { data, origin, source: frame.contentWindow })));
  post('{"appointmentId":"17","action":"cancelled"}');
  post('cancelled');
  expect(asked()).toBe(before);
  if (account && isTrusted) account.appointments = [];
  post('{"appointmentId":null,"action":"cancelled"}');
  if (isTrusted) await waitFor(() => expect(asked()).toBe(before + 1));

  await patient.press('Stäng');
  if (isTrusted) await screen.findByText('Inga bokade möten');
  else await screen.findByRole('button', { name: 'Ändra eller avboka' });
  expect(document.cookie).not.toContain('rkv_auth_id_token=');
});

test('an appointment that the clinic cancels meanwhile gives way to Today, which says so', async () => {
  const { account } = await openDetails({});
  if (account) account.appointments = [];
  fireEvent(document, new Event('visibilitychange'));
  await screen.findByText('Inga bokade möten');
});

test('a moved appointment shows although it cannot be read by itself', async () => {
  const { server, patient, account } = await openDetails({ modify_appointment_url: 'http://localhost:3000/booking/17' });
  await patient.press('Ändra eller avboka');
  const frame = await bookingPage();
  server.answer('GET /api/patients/*/appointments/*', 500);
  Object.assign(account?.appointments[0] ?? {}, { id: 99, address: 'Storgatan 1' });
  const moved = { data: '{"appointmentId":99,"action":"moved"}', origin: 'http://localhost:3000', source: frame.contentWindow };
  act(() => void window.dispatchEvent(new MessageEvent('message', moved)));
  await patient.press('Stäng');
  await screen.findByText('Storgatan 1');
});
