import type { Locator, Page } from '@playwright/test';

import { closeSummary, expect, pressAgain, tapMessage, telemetry, test } from './app';

const exercises = '/web/patients/*/exercises/*';
const currentWeek = '/web/patients/*/protocol_weeks/current';
const withoutPhysio = 107;

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** Rates the exercise on screen as easy, asks for a tougher one and writes a few words. */
async function rate(page: Page) {
  await button(page, 'Fortsätt').click();
  await page.getByRole('radio', { name: 'Lätt' }).click();
  await expect(button(page, 'Klar')).toBeHidden();
  await page.getByRole('radio', { name: 'Ja, jag provar!' }).click();
  await page.getByTestId('followUpMessageTextInput').fill('Knäet kändes bra');
}
const rated = { comment: 'Knäet kändes bra', exercise: { difficulty: 'easy', level: 2 } };

test.describe('@device far from home', () => {
  test.use({ timezoneId: 'America/New_York', permissions: ['notifications'] });

  test('an exercise leads to praise and to a reminder at the time on the wheel', async ({ openAs, server }) => {
    const page = await openAs('today');
    await closeSummary(page);
    await page.getByRole('button', { name: /^Övning ?Res dig från en stol 2/ }).click();
    await rate(page);
    await server.rule({ method: 'PUT', path: exercises, delay_ms: 1000 });
    await button(page, 'Klar').dblclick();
    await expect(page.getByTestId('followUpMessageTextInput')).not.toBeEditable(); // more words would not be sent

    await button(page, 'Välj tid').click(); // the praise has gone by itself
    expect(await server.bodies('PUT', exercises)).toEqual([rated]);
    await page.getByTestId('timePicker-hour').selectOption('7');
    await page.getByTestId('timePicker-minute').selectOption('30');
    await button(page, 'Spara').click();
    await expect(page.getByText('Tiden är vald!')).toBeVisible();
    expect(await server.bodies('PUT', '/web/patients/*')).toEqual([
      { patient_profile: { daily_reminder_time: '07:30', daily_reminder_enabled: true } },
    ]);
    await expect(page.getByText('Hej, Astrid')).toBeVisible();
    expect(await telemetry(page)).not.toContain(rated.comment);
  });

  test('a comment survives a failed save, and a touch beside the wheel takes the time it stands at', async ({ openAs, server }) => {
    await server.rule({ method: 'PUT', path: exercises, status: 503 });
    const page = await openAs('today');
    await closeSummary(page);
    await page.getByRole('button', { name: /^Övning ?Res dig från en stol 2/ }).click();
    await rate(page);
    await button(page, 'Klar').click();
    await button(page, 'OK').click();
    await expect(button(page, 'Klar')).toHaveAttribute('aria-busy', 'false'); // it rests for a while after a failure
    await button(page, 'Klar').click();

    await button(page, 'Välj tid').click();
    expect(await server.bodies('PUT', exercises)).toEqual([rated, rated]);
    await page.keyboard.press('Escape'); // goes back, and takes no time
    await pressAgain(button(page, 'Välj tid'));
    await expect(page.getByTestId('timePicker-hour')).toHaveValue('10');
    await page.mouse.click(200, 100);
    await expect(page.getByText('Tiden är vald!')).toBeVisible();
    expect(await server.bodies('PUT', '/web/patients/*')).toMatchObject([{ patient_profile: { daily_reminder_time: '10:00' } }]);
  });
});

test('nothing of a film is fetched before Play, and it plays on without its captions', async ({ openAs, server }) => {
  const fetched = async () => {
    const media = (await server.received('GET', '/media/*')).map(({ path }) => path);
    return media.filter(path => /\.(mp4|vtt)$/.test(path));
  };
  await server.rule({ path: '/media/one_leg_stand.sv.vtt', disconnect: true, times: 0 });
  const page = await openAs('today');
  await closeSummary(page);
  await page.getByRole('button', { name: /^Övning ?Stå på ett ben/ }).click();
  await expect(button(page, 'Fortsätt')).toBeVisible();
  expect(await fetched()).toEqual([]);

  await button(page, 'Spela upp videon').click();
  const film = page.locator('video');
  const position = () => film.evaluate((video: HTMLVideoElement) => video.currentTime);
  await expect.poll(position).toBeGreaterThan(0.5);
  expect(await fetched()).toEqual(expect.arrayContaining(['/media/one_leg_stand.mp4', '/media/one_leg_stand.sv.vtt']));

  await page.getByTestId('videoControlsToggle').click({ position: { x: 20, y: 20 } });
  await button(page, 'Pausa').click();
  const bar = (await page.getByTestId('videoProgressBar').boundingBox())!;
  await page.mouse.move(bar.x + 20, bar.y + 10);
  await page.mouse.down();
  await page.mouse.move(bar.x + 5, bar.y + 10, { steps: 3 });
  await page.mouse.up();
  await expect(page.getByText('-00:09')).toBeVisible();
  await pressAgain(button(page, 'Spela upp'));
  await expect.poll(position).toBeGreaterThan(1);
});

test('the functional test counts down, starts over and refuses an impossible number of repetitions', async ({ openAs, page, server }) => {
  const timer = page.getByRole('timer');
  await page.clock.install();
  await openAs('today');
  await closeSummary(page);
  await page.getByText('Res dig i 30 sekunder').click();
  await page.getByTestId('startTimer').click();
  await expect(timer).toHaveText('5');
  await page.clock.runFor(6000);
  await expect(page.getByText('Kör!')).toBeVisible();
  await page.getByTestId('restartTest').click();
  await expect(page.getByText('Gör dig redo...')).toBeVisible();

  await page.clock.runFor(6000);
  const colour = (of: Locator) => of.evaluate(element => getComputedStyle(element).color);
  const usual = await colour(timer);
  await page.clock.fastForward(25_000); // in a hidden tab no tick comes, and the time passes all the same
  await expect(timer).toHaveText(/^00:0[1-5]$/);
  expect(await colour(timer)).not.toBe(usual);
  await page.clock.runFor(6000);
  await page.getByTestId('testDoneButton').click();

  const count = page.getByTestId('repetitionInput');
  await count.fill('99');
  await expect(count).toHaveValue('35');
  await expect(page.getByText(/^Det är det högsta antalet/)).toBeVisible();
  const open = () => page.getByText('Res dig i 30 sekunder').click();
  for (const wayOut of [['Stäng'], ['Tillbaka', 'Stäng']]) {
    for (const name of wayOut) await button(page, name).click();
    await open();
    await page.getByTestId('startTimer').click(); // given up, it begins anew
    await page.clock.runFor(6000);
    await page.clock.fastForward(29_000);
    await page.clock.runFor(2000);
    await page.getByTestId('testDoneButton').click();
    await expect(count).toHaveValue('');
    await count.fill('12');
  }
  await tapMessage(page);
  await page.getByRole('tab', { name: 'I dag' }).click();
  await open();
  await expect(count).toHaveValue('12'); // without another test
  await server.rule({ method: 'PUT', path: '/web/patients/*/activities/*', status: 500, delay_ms: 5000 });
  await button(page, 'Spara').click();
  await button(page, 'Stäng').click();
  await pressAgain(page.getByText('Res dig i 30 sekunder')); // while it is still being saved
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await pressAgain(button(page, 'Stäng'));
  await open();
  await expect(count).toHaveValue('12'); // it did not arrive
  await button(page, 'Spara').click();
  await expect(page.getByText('Tack', { exact: true })).toBeVisible();
  const sent = { functionality: { repetitions: 12 } };
  expect(await server.bodies('PUT', '/web/patients/*/activities/*')).toEqual([sent, sent]);
});

test('a lesson is done while the week is not known, and can be saved again without its questions', async ({ openAs, page, server }) => {
  const lessons = '/web/patients/*/text_lessons/*';
  await server.rule({ path: currentWeek, status: 500, times: 0 });
  await server.rule({ method: 'PUT', path: lessons, status: 500 });
  await page.clock.install();
  await openAs('today');
  const failure = page.getByRole('dialog', { name: 'Något gick tyvärr fel' }).getByRole('button', { name: 'OK' });
  await expect(async () => {
    await page.clock.fastForward(5000); // the week is asked for again and again before the app says so
    await expect(failure).toBeVisible({ timeout: 300 });
  }).toPass();
  await failure.click();
  await page.getByText('Smärta när du tränar').click();

  await button(page, 'Fortsätt').click();
  await page.getByRole('button', { name: /Ingen alls/ }).click();
  await expect(page.getByText('Försök igen!')).toBeVisible();
  await page.getByRole('button', { name: /Upp till fem av tio/ }).click();
  await expect(page.getByText('Fråga 2 av 2')).toBeFocused(); // the answer that was pressed has gone
  await page.getByRole('button', { name: /Väljer en lättare variant/ }).click();
  await failure.click();
  await button(page, 'Försök igen').click();
  await expect(page.getByText('Klart!')).toBeVisible();
  expect(await server.bodies('PUT', lessons)).toEqual([null, null]);
});

test('"Not yet" asks about the examination’s appointment from the second time on, until one is booked', async ({ openAs, server }) => {
  const page = await openAs('intro');
  const open = () => pressAgain(page.getByRole('button', { name: 'Gör en fysisk undersökning' }));
  const notYet = async () => {
    await open();
    await button(page, 'Inte än').click();
  };
  const question = page.getByText(/undersökning av ditt högra knä/);
  await notYet();
  await notYet();
  await expect(question).toBeVisible();
  await button(page, 'Jag väntar på min tid').click();
  await notYet();
  await expect(question).toBeHidden();

  await open();
  await server.rule({ method: 'GET', path: '/api/me', status: 500, times: 0 }); // what was saved is saved
  await button(page, 'Jag har blivit undersökt').click();
  await expect(page.getByText('Tack', { exact: true })).toBeVisible();
  expect(await server.bodies('PUT', '/web/patients/*/activities/*')).toEqual([null]);

  await expect(page.getByText('Tack', { exact: true })).toBeHidden({ timeout: 10_000 });
  await server.steer('DELETE', 'rules');
  await page.getByRole('tab', { name: 'Meddelanden' }).click();
  await expect(page.getByPlaceholder('Skriv ett meddelande')).toBeVisible();
});

test('a patient meets the physiotherapist although nothing is known of them', async ({ openAs, server }) => {
  await server.steer('POST', `patients/${withoutPhysio}/activities`, { type: 'meet_your_pt' });
  const page = await openAs('blank');
  await page.getByText('Säg hej').click();
  await button(page, 'OK').click();
  await expect(page.getByText('Klart!')).toBeVisible();
  expect(await server.bodies('PUT', '/web/patients/*/activities/*')).toEqual([null]);
});
