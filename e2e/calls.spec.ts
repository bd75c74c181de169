import type { Page } from '@playwright/test';

import { closeSummary, expect, test, typeCard } from './app';

interface Steered {
  platform: {
    push: { deliver(data: Record<string, string>): void };
    voiceLine: { connections(): { conference: string; token: string }[]; muted(): boolean };
  };
  cameras: MediaStreamTrack[];
}

const push = (page: Page, data: Record<string, string>) =>
  page.evaluate(message => (globalThis as unknown as Steered).platform.push.deliver(message), data);
const answer = (page: Page) => page.getByRole('button', { name: 'Svara' });
/** The code of the calls comes after the first screen. */
const whenReachable = (page: Page) => page.waitForResponse(/video_calls\/last_call/);

test.describe('with a camera', () => {
  test.use({ permissions: ['camera', 'microphone'] });

  test('a video call reaches the patient on a web page, goes on in a small box, and leaves no camera on @device', async ({
    openAs,
    server,
    page,
  }) => {
    test.slow(); // the test browser draws film and camera without a graphics card
    await page.addInitScript(() => {
      const devices = navigator.mediaDevices;
      const open = devices.getUserMedia.bind(devices);
      const cameras: MediaStreamTrack[] = ((globalThis as unknown as Steered).cameras = []);
      devices.getUserMedia = async wanted => {
        const stream = await open(wanted);
        cameras.push(...stream.getVideoTracks());
        return stream;
      };
    });
    const cameras = () => page.evaluate(() => (globalThis as unknown as Steered).cameras.map(({ readyState }) => readyState));
    const reachable = whenReachable(page);
    await openAs('booking');
    await closeSummary(page);
    await reachable;
    await page.getByText('Fysioterapi').first().click();
    await page.getByRole('button', { name: 'Ändra eller avboka' }).click();
    const bookingPage = page.getByTestId('webViewScreen').frameLocator('iframe').getByRole('button').first();
    await expect(bookingPage).toBeVisible();

    const { id } = (await server.steer('POST', 'patients/115/calls', { kind: 'video' })) as { id: number };
    await push(page, { type: 'video_call' });
    await expect(answer(page)).toBeVisible();
    await page.goBack(); // neither declines the call nor closes the page below
    await answer(page).click();
    await expect.poll(cameras, { timeout: 15_000 }).toContain('live');

    await page
      .getByTestId('backButton')
      .and(page.getByRole('dialog', { name: 'Maria Lind' }).getByRole('button'))
      .click();
    await expect(page.getByRole('button', { name: 'Tillbaka till samtalet' })).toBeVisible();
    await bookingPage.click({ trial: true });

    await server.steer('PATCH', `calls/video/${id}`, { caller_present: false });
    await expect(page.getByText('Samtalet är avslutat')).toBeVisible();
    expect(new Set(await cameras())).toEqual(new Set(['ended']));
    await page.getByRole('dialog').getByRole('button', { name: 'Stäng' }).click();
    await expect(bookingPage).toBeVisible();
  });
});

test('a voice call waits for its token, keeps the microphone off, and lets the next call ring only after it', async ({
  openAs,
  server,
  page,
}) => {
  await page.addInitScript(() => (globalThis.platformPreset = { permissions: { microphone: 'granted' } }));
  const line = () =>
    page.evaluate(() => {
      const { voiceLine } = (globalThis as unknown as Steered).platform;
      return { tokens: voiceLine.connections().map(({ token }) => token.length > 0), isMuted: voiceLine.muted() };
    });
  const ring = async () => {
    const { id, identifier } = (await server.steer('POST', 'patients/101/calls', { kind: 'voice' })) as { id: number; identifier: string };
    await push(page, { type: 'call', call_id: String(id), identifier });
  };
  const microphone = page.getByRole('switch', { name: 'Mikrofon' });
  const reachable = whenReachable(page);
  await openAs('today');
  await closeSummary(page);
  await reachable;

  await server.rule({ path: '/web/app_to_app_calls/token', delay_ms: 3000 });
  await ring();
  await answer(page).click();
  await expect(microphone).toBeDisabled();
  expect((await line()).tokens).toEqual([]);
  await expect(microphone).toBeEnabled();
  expect((await line()).tokens).toEqual([true]);

  await microphone.click();
  await page.getByRole('button', { name: 'Tillbaka' }).click();
  await page.getByRole('button', { name: 'Tillbaka till samtalet' }).click();
  await expect(microphone).toHaveAttribute('aria-checked', 'false');
  expect((await line()).isMuted).toBe(true);

  const told = page.waitForResponse(/app_to_app_calls\/\d+$/);
  await ring();
  await told;
  await expect(answer(page)).toBeHidden();
  await page.getByRole('button', { name: 'Lägg på' }).click();
  await expect(answer(page)).toBeVisible();
});

test('a call rings above the window of the patient’s bank, which stays open below', async ({ openAs, server, page }) => {
  const reachable = whenReachable(page);
  await openAs('explore');
  await page.getByRole('tab', { name: /Meddelanden/ }).click();
  await page.getByRole('button', { name: 'Boka vårdsamtal' }).click();
  await typeCard(page, '4000002760003184');
  await page.getByRole('button', { name: /^Bekräfta/ }).click();
  const bank = page.getByTestId('bankWindow').frameLocator('iframe').getByRole('button').first();
  await expect(bank).toBeVisible();
  await reachable;

  const patients = (await server.steer('GET', 'patients')) as { id: number; email: string }[];
  const { id } = patients.find(({ email }) => email === 'explore@example.com') ?? { id: 0 };
  await server.steer('POST', `patients/${id}/calls`, { kind: 'video' });
  await push(page, { type: 'video_call' });
  await page.getByRole('button', { name: 'Avvisa' }).click();
  await bank.click({ trial: true });
});
