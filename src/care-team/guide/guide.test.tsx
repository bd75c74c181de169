import { screen, waitFor } from '@testing-library/react';

import type { Appointment } from '@/core/appointments/appointment';
import analytics from '@/core/telemetry/analytics';
import type { PermissionName, PermissionStatus } from '@/platform/permissions/types';

import { openApp } from '../../../test/openApp';
import { playServer } from '../../../test/playServer';

const allowed = { camera: 'granted', microphone: 'granted', notifications: 'granted' } as const;
const tracked = vi.spyOn(analytics, 'track');

async function openGuide(callType: Appointment['medium'], permissions: Partial<Record<PermissionName, PermissionStatus>>) {
  vi.stubGlobal('platformPreset', { permissions: { ...allowed, ...permissions } });
  const patient = await openApp(playServer(), 'booking', 'CallPreparationGuidelinesTop', { callType });
  await screen.findByRole('heading', { name: 'Förbered dig inför samtalet' });
  return {
    /** After the pause that a person makes: a sooner press counts as a slip of the finger. */
    async press(name: string) {
      await new Promise(done => setTimeout(done, 310));
      await patient.press(name);
    },
    title: (name: string) => screen.findByRole('heading', { name }),
  };
}
const isClosed = () => waitFor(() => expect(screen.queryByRole('heading', { name: /Förbered|Tillåt|Kontrollera/ })).toBeNull());

test('with everything allowed the guide asks for nothing', async () => {
  const patient = await openGuide('video', {});
  await patient.press('Nästa');
  await patient.press('Nästa');
  await patient.title('Kontrollera telefonen');
  await patient.press('OK');
  await isClosed();
  expect(tracked).toHaveBeenCalledWith('Call Preparation Completed', undefined);
});

test('a blocked microphone is a matter for the system settings, and the guide goes on below that dialog', async () => {
  const patient = await openGuide('phone', { microphone: 'blocked', camera: 'denied' });
  for (let page = 1; page < 4; page++) await patient.press('Nästa');
  await patient.title('Tillåt mikrofonen');
  await patient.press('OK');
  await screen.findByRole('dialog', { name: 'Ändra i Inställningar' });
  await screen.findByText(/inte använda mikrofonen/);
  await patient.press('Tillåt inte');
  await isClosed();
  expect(tracked).toHaveBeenCalledWith('Call Preparation Completed', { analyticsExtra: { call_type: 'phone' } });
});

test('who wants no notifications is told once what that means', async () => {
  const patient = await openGuide('video', { notifications: 'blocked' });
  for (let page = 1; page < 4; page++) await patient.press('Nästa');
  await patient.title('Tillåt kamera och mikrofon');
  await patient.press('Inte nu');
  await patient.title('Tillåt notiser');
  await patient.press('Inte nu');
  await screen.findByRole('dialog', { name: 'Är du säker på att du inte vill tillåta notiser?' });
  await patient.press('Tillåt inte');
  await isClosed();
});
