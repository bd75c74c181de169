import type { Page } from '@playwright/test';

import { closeSummary, expect, leaveAndReturn, test, type Server } from './app';

const conversation = '/web/users/*/conversations';

async function openChat(page: Page) {
  await closeSummary(page);
  await page.getByRole('tab', { name: 'Meddelanden' }).click();
  await expect(page.getByText(/^Ta det lugnt en dag/).last()).toBeInViewport();
  return { field: page.getByPlaceholder('Skriv ett meddelande'), send: page.getByRole('button', { name: 'Skicka' }) };
}

test('a message is sent once and stays in sight, and a half-written one survives a lost connection', async ({ page, openAs, server }) => {
  await page.clock.install();
  await openAs('chat');
  const { field, send } = await openChat(page);
  await server.rule({ method: 'GET', path: conversation, status: 500, times: 0 });
  await field.fill('  Hej \n');
  await send.dblclick();

  const sent = page.getByTestId('messageItem').filter({ hasText: /^Du\s*Hej\s*$/ });
  await expect(sent).toBeInViewport();
  await expect(field).toHaveValue('');
  await expect.poll(async () => (await server.received('GET', conversation)).at(-1)?.status).toBe(500);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await server.bodies('POST', '/web/messages')).toEqual([{ to: 201, body: '  Hej \n' }]);

  await field.fill('Mitt knä');
  await page.context().setOffline(true);
  await expect(page.getByTestId('messageTabScreen').getByTestId('offlineHeader')).toBeVisible();
  await page.context().setOffline(false);
  await expect(field).toHaveValue('Mitt knä');
  await expect(sent).toBeInViewport();

  const writtenToday = page.getByText(/^I dag \d/);
  await expect(writtenToday).toBeVisible();
  await page.clock.fastForward('24:00:00');
  await expect(writtenToday).toBeHidden();
});

const askedBefore = async (server: Server) =>
  (await server.received('GET', conversation)).map(({ query }) => query['page[before]']).filter(Boolean);

test('older messages come as the patient goes back to them, each once, and new ones when the app is opened again', async ({
  openAs,
  server,
}) => {
  const page = await openAs('chat');
  await openChat(page);
  await expect(page.getByText('2 nya meddelanden')).toBeVisible();
  await page.mouse.move(195, 400);
  await expect(async () => {
    await page.mouse.wheel(0, -600);
    await expect(page.getByText('Du har fått en ny behandlare')).toBeInViewport({ timeout: 100 });
  }).toPass();
  expect(await askedBefore(server)).toEqual(['26', '11', '1']);

  await server.steer('POST', 'patients/114/messages', { body: 'Hur gick det i dag?' });
  await leaveAndReturn(page);
  await expect(page.getByTestId('messageItem').filter({ hasText: 'Hur gick det i dag?' })).toBeAttached();
  await expect(page.getByText('Du har fått en ny behandlare')).toBeInViewport();
  expect(await askedBefore(server)).toHaveLength(3); // what the patient went back to stayed

  const chat = page.getByRole('tab', { name: 'Meddelanden' });
  const leave = async () => {
    await page.getByRole('tab', { name: 'I dag' }).click();
    await expect(chat).toHaveText('Meddelanden'); // nothing is unread
  };
  await leave();
  await chat.click();
  await expect(page.getByText('Du har fått en ny behandlare')).toBeInViewport();
  await leave();
  const address = `https://www.example.com/${'vila'.repeat(20)}`;
  await server.steer('POST', 'patients/114/messages', { body: `Vila i dag. Läs ${address}` });
  await server.rule({ path: conversation, delay_ms: 1500 });
  await chat.click();
  await page.getByTestId('messagesList').dispatchEvent('scroll'); // an earlier move is told again
  await expect(page.getByTestId('messageItem').filter({ hasText: 'Vila i dag.' })).toBeInViewport();
  await expect(page.getByRole('link', { name: address })).toBeInViewport({ ratio: 1 });
});

test('late older messages and new ones move nothing that the patient reads, also in a closed chat', async ({ openAs, server }) => {
  const closed = { messages_disabled: true, stripe_subscription_status: 'active' };
  await server.steer('PATCH', 'patients/114', { user: { patient_profile: closed } });
  const page = await openAs('chat');
  await openChat(page);
  await expect.poll(() => askedBefore(server)).toEqual(['26']);
  await server.rule({ path: conversation, delay_ms: 1500 });
  await page.getByTestId('messagesList').focus();
  const read = page.getByText('Bokat möte').last();
  await expect(async () => {
    await page.keyboard.press('Home');
    await expect(read).toBeInViewport({ timeout: 100 });
  }).toPass();
  await page.waitForTimeout(500); // browsers scroll smoothly
  const place = await read.boundingBox();
  await expect(page.getByText('Du har fått en ny behandlare')).toBeAttached();
  expect((await read.boundingBox())?.y).toBe(place?.y);

  await server.steer('POST', 'patients/114/messages', { body: 'Hur gick det i dag?' });
  await leaveAndReturn(page);
  await expect(page.getByTestId('messageItem').filter({ hasText: 'Hur gick det i dag?' })).toBeAttached();
  expect((await read.boundingBox())?.y).toBe(place?.y);

  await page.getByRole('tab', { name: 'I dag' }).click();
  const chat = page.getByRole('tab', { name: 'Meddelanden' });
  await expect(chat).toHaveText('Meddelanden'); // nothing is unread
  await server.steer('POST', 'patients/114/messages', { body: 'Vila i dag.' });
  await server.rule({ path: conversation, delay_ms: 3000 });
  await chat.click();
  await page.mouse.move(195, 400);
  await page.mouse.wheel(0, 100);
  await page.waitForTimeout(500);
  const movedTo = await read.boundingBox();
  const late = page.getByTestId('messageItem').filter({ hasText: 'Vila i dag.' });
  expect(await late.count()).toBe(0);
  await expect(late).toBeAttached();
  expect((await read.boundingBox())?.y).toBe(movedTo?.y);
});
