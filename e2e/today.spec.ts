import type { Page } from '@playwright/test';

import { closeSummary, expect, leaveAndReturn, press, pressAgain, test, type Server } from './app';

// The offer of a daily reminder needs a device that knows notifications: not every test browser does.
test.beforeEach(({ page }) => page.addInitScript(() => (globalThis.platformPreset = { permissions: { notifications: 'granted' } })));

const current = '/web/patients/*/activities/current';
const listsSent = async (server: Server) => (await server.received('GET', current)).length;

test('an exercise that stayed open for days is done for today', async ({ openAs, page, server }) => {
  await page.clock.install();
  await openAs('today');
  await closeSummary(page);
  const exercise = page.getByRole('button', { name: /^Övning ?Stå på ett ben/ });
  await exercise.click();
  const before = await listsSent(server);
  await leaveAndReturn(page, () => page.clock.setSystemTime(Date.now() + 2 * 86_400_000));
  await expect.poll(() => listsSent(server)).toBe(before + 1);
  await page.getByRole('button', { name: 'Fortsätt' }).click();
  await page.getByRole('radio', { name: 'Lätt' }).click();
  await page.getByRole('radio', { name: 'Nej, inte än.' }).click();
  await page.getByRole('button', { name: 'Klar', exact: true }).click();
  await page.getByRole('button', { name: 'Inte nu' }).click();
  await expect(exercise.last()).toContainText('Klart'); // above it stands yesterday's, which was missed
});

test('an exercise that the patient finishes is done on Today, and can be done again from the library', async ({ openAs, server }) => {
  const page = await openAs('today');
  await closeSummary(page);
  const exercise = page.getByRole('button', { name: /^Övning ?Stå på ett ben/ });
  await exercise.click();
  await page.getByRole('button', { name: 'Fortsätt' }).click();
  await page.getByRole('radio', { name: 'Lätt' }).click();
  await page.getByRole('radio', { name: 'Nej, inte än.' }).click();
  const before = await listsSent(server);
  await page.getByRole('button', { name: 'Klar', exact: true }).click();

  await page.getByRole('button', { name: 'Inte nu' }).click(); // a daily reminder, offered after the thanks
  await expect(exercise).toContainText('Klart');
  await expect(page.getByText('Du har 4 aktiviteter kvar')).toBeVisible();
  expect(await server.received('PUT', '/web/patients/*/exercises/*')).toHaveLength(1);
  expect(await listsSent(server)).toBe(before + 1);

  await page.reload();
  await exercise.click();
  await page.getByRole('link', { name: 'aktivitetsbiblioteket' }).click(); // the first press that leads away after a start
  await expect(page.getByText('Om övningen')).toBeVisible();
});

test("the week's information stays closed, also when last week's counts come late", async ({ openAs, page, server }) => {
  const answer = { stats: { last_week: null, current_week: null } };
  await server.rule({ path: '/web/patients/*/activities/stats', delay_ms: 900, answer });
  await page.clock.install();
  await openAs('back');
  await page.getByRole('button', { name: 'Inte nu' }).click(); // the offer of a resistance band
  const report = page.getByRole('button', { name: 'Frågeformulär' }).first();
  await expect(report).toBeVisible();
  await page.clock.runFor(2000);
  await report.click();
  await expect(page.getByRole('button', { name: 'Starta' })).toBeVisible();
});

test('in the introduction week one activity opens after the other', async ({ openAs, server }) => {
  const groups = /Korvanas grupper/;
  const page = await openAs('intro');
  const locked = page
    .getByTestId('activitiesList')
    .getByRole('button')
    .filter({ has: page.getByRole('img', { name: 'Aktiviteten är låst' }) });
  await expect(locked).toHaveText([/Säg hej/, /Gör en fysisk undersökning/, /Res dig i 30 sekunder/, groups]);

  await locked.nth(2).click();
  await expect(page.getByRole('dialog', { name: 'Aktiviteten är låst' })).toBeVisible();
  expect(await listsSent(server)).toBe(1);
  expect(await server.received('PUT', '/web/patients/*/activities/*')).toEqual([]);
  await page.getByRole('button', { name: 'OK' }).click();

  await locked.nth(3).click(); // no activity opens the groups
  await expect(page.getByRole('dialog')).toContainText('Grupperna är inte öppna för dig än.');
  await pressAgain(page.getByRole('button', { name: 'OK' }));

  await locked.nth(1).click(); // the examination opens all the same
  await page.getByRole('button', { name: 'Stäng' }).click();

  await page.getByText('Så kan Korvana hjälpa dig').click();
  for (let slide = 1; slide < 7; slide++) await pressAgain(page.getByRole('button', { name: 'Nästa' }));
  await pressAgain(page.getByRole('button', { name: 'KLAR' }));
  await expect(locked).toHaveText([/Gör en fysisk undersökning/, /Res dig i 30 sekunder/, groups]);
});

test('the order of the introduction week holds before the week is known', async ({ openAs, server }) => {
  await server.rule({ path: '/web/patients/*/protocol_weeks/current', delay_ms: 25_000 });
  const page = await openAs('intro');
  await page.getByText('Res dig i 30 sekunder').click();
  await expect(page.getByRole('dialog', { name: 'Aktiviteten är låst' })).toBeVisible();
});

test('cards open while the lists are fetched anew', async ({ openAs, server }) => {
  const page = await openAs('today');
  await closeSummary(page);
  await server.rule({ path: current, delay_ms: 10_000, times: 0 });
  await leaveAndReturn(page);
  for (const title of [/^Övning ?Stå på ett ben/, /^Övning ?Res dig från en stol 2/]) {
    await page.getByRole('button', { name: title }).click({ timeout: 2000 });
    await page.getByRole('button', { name: 'Stäng' }).click({ timeout: 2000 });
  }
});

test('a finished activity is done on Today although the new lists fail, and these come once the connection is back', async ({
  openAs,
  server,
}) => {
  await server.steer('POST', 'patients/107/activities', { type: 'meet_your_pt' });
  const page = await openAs('blank');
  const card = page.getByRole('button', { name: /Säg hej/ });
  await card.click();
  await server.rule({ path: current, status: 500, times: 0 });
  const before = await listsSent(server);
  await page.getByRole('button', { name: 'OK' }).click();
  await expect.poll(() => listsSent(server)).toBe(before + 1);
  await expect(page.getByText('Klart!')).toBeVisible({ timeout: 1000 }); // fetched beneath the thanks
  await expect.poll(() => listsSent(server)).toBe(before + 2); // Today is back and has tried again
  await expect(card).toContainText('Klart');

  await server.steer('DELETE', 'rules');
  await page.context().setOffline(true);
  await expect(card).toBeHidden();
  await page.context().setOffline(false);
  await expect(card).toContainText('Klart');
  await expect.poll(() => listsSent(server)).toBe(before + 3);
});

test('who has just paid is not told that the payment failed', async ({ openAs, server }) => {
  await server.steer('PATCH', 'settings', { webhook_delay_ms: 60_000 });
  const page = await openAs('unpaid');
  await closeSummary(page);
  const wayOut = page.getByRole('link', { name: 'Betala nu' });
  await wayOut.click();
  await expect(wayOut).toBeHidden();
  await expect.poll(async () => (await server.received('POST', '/card/confirm_payment')).length).toBe(1);

  await page.getByRole('tab', { name: 'Min sida' }).click();
  await page.getByRole('tab', { name: 'I dag' }).click();
  await page.waitForTimeout(500);
  await expect(page.getByText('Betalningen gick inte igenom.')).toBeHidden();
});

test.describe('overnight', () => {
  test.use({ timezoneId: Intl.DateTimeFormat().resolvedOptions().timeZone }); // midnight comes to the patient and to this test at once

  test('a new day begins at midnight, also while Today stays open', async ({ openAs, page, server }) => {
    const weekAddress = '/web/patients/*/protocol_weeks/current';
    const evening = new Date();
    evening.setHours(23, 58, 0, 0);
    await page.clock.install({ time: evening });
    await openAs('today');
    await closeSummary(page);
    await expect(page.getByText('Dag 3 • Vecka 2')).toBeVisible();
    const before = await listsSent(server);
    await page.clock.runFor(60_000);
    expect(await listsSent(server)).toBe(before);

    const week = { id: 9001, week_number: 3, start_date: new Date(evening.getTime() + 86_400_000).toLocaleDateString('sv') };
    const last_week = { total_exercises: 21, completed_exercises: 21 };
    await server.rule({ path: '/web/patients/*/activities/stats', answer: { stats: { last_week, current_week: null } }, times: 0 });
    await server.rule({ path: weekAddress, answer: week, times: 0 });
    await page.clock.runFor(61_000);
    await expect(page.getByText('Dag 1 • Vecka 3')).toBeVisible();
    expect(await listsSent(server)).toBe(before + 1);

    await leaveAndReturn(page, () => page.clock.setSystemTime(evening.getTime() + 2 * 86_400_000));
    await page.clock.runFor(2000);
    await expect(page.getByRole('dialog')).toContainText('Du gjorde varenda övning förra veckan'); // not those of the week before
    expect(await listsSent(server)).toBe(before + 2);
    await closeSummary(page);

    // A later look that fails is no news to the patient: all that they need is there.
    await server.steer('DELETE', 'rules');
    await server.rule({ path: weekAddress, status: 500, times: 0 });
    await leaveAndReturn(page);
    const failures = async () => {
      await page.clock.runFor(4000);
      return (await server.received('GET', weekAddress)).filter(({ status }) => status === 500).length;
    };
    await expect.poll(failures).toBe(4);
    await page.clock.runFor(1000);
    await expect(page.getByRole('tab', { name: 'I dag' })).toBeVisible(); // no dialog covers it
  });
});

const waysBack: [string, (page: Page) => Promise<void>][] = [
  ['"Try again"', page => page.getByRole('button', { name: 'Försök igen' }).click()],
  ['a press on the tab', page => page.getByRole('tab', { name: 'I dag' }).click()],
  ['a return to the app', leaveAndReturn],
];
for (const [way, comeBack] of waysBack) {
  test(`lists that could not be loaded come after ${way}`, async ({ openAs, server }) => {
    await server.rule({ path: current, status: 500, times: 0 });
    const page = await openAs('intro');
    await expect(page.getByText('Försök igen senare.')).toBeVisible(); // their connection is not to blame

    await server.steer('DELETE', 'rules');
    await comeBack(page);
    await expect(page.getByText('Välkommen till Korvana!')).toBeVisible();
  });
}

test('what could not be loaded offline is loaded once there is a connection', async ({ openAs, server }) => {
  await server.rule({ path: '/web/patients/*/*/current', status: 500, times: 0 });
  const page = await openAs('intro');
  await expect(page.getByText('Försök igen senare.')).toBeVisible();
  const weeksSent = async () => (await server.received('GET', '/web/patients/*/protocol_weeks/current')).length;
  await expect.poll(weeksSent, { timeout: 15_000 }).toBe(4); // no more tries of its own

  await server.steer('DELETE', 'rules');
  const noticed = page.waitForEvent('requestfailed');
  await page.context().setOffline(true);
  await noticed;
  await page.context().setOffline(false);
  await expect(page.getByText('Förberedelser')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('who refuses notifications twice is not asked a third time', async ({ page, openAs }) => {
  await page.addInitScript(() => (globalThis.platformPreset = { permissions: { notifications: 'denied' } }));
  await openAs('intro');
  await press(page, 'Tillåt inte');
  await page.getByRole('dialog').getByRole('button', { name: 'Tillåt inte' }).click();
  await expect(page.getByRole('tab', { name: 'I dag' })).toBeVisible();
  await page.waitForTimeout(1000);
  await expect(page.getByRole('heading', { name: 'Får din behandlare ringa dig?' })).toHaveCount(0);
});

test('on a narrow phone no French title breaks off before its last letter', async ({ page, openAs, server }) => {
  await page.setViewportSize({ width: 320, height: 640 });
  await page.addInitScript(() => localStorage.setItem('SELECTED_MARKET', '"FR"'));
  await server.steer('POST', 'patients/132/activities', { type: 'meet_your_pt' });
  await openAs('france');
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  const title = page.getByText(/^Rencontrez votre/).filter({ visible: true });
  await expect(title).toBeVisible();
  const lines = await title.evaluate(({ firstChild }) => {
    const letters = document.createRange();
    letters.setStart(firstChild!, firstChild!.textContent!.length - 2);
    letters.setEnd(firstChild!, firstChild!.textContent!.length);
    return letters.getClientRects().length;
  });
  expect(lines).toBe(1);
});
