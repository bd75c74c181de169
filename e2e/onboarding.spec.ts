import type { Page } from '@playwright/test';

import { expect, pressAgain, telemetry, test, type Server } from './app';
import { aboutTheBody, aboutTheKnee, answerAll, startIntake, type Replies } from './intake';

test.slow(); // a whole intake comes first

/** What the app has asked of the server, oldest first. */
const requests = async (server: Server, patient: number) =>
  (await server.steps(patient)).map(({ method, path, body }) => ({ call: `${method} ${path.replace(/^\/web\//, '')}`, body }));

const planBuilding = (page: Page) => page.getByRole('heading', { name: 'Vi tar fram din personliga behandlingsplan' });
const introduction = (page: Page) => page.getByRole('button', { name: 'Så kan Korvana hjälpa dig' });

test('a new patient meets the physiotherapist after a second try, says when to call, and comes to the first day', async ({
  openAs,
  server,
}) => {
  await server.rule({ method: 'PUT', path: '/web/patients/109/assign_therapist', status: 500 });
  const page = await openAs('new');
  await startIntake(page);
  await answerAll(page, aboutTheKnee);

  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await page.getByRole('button', { name: 'Försök igen' }).click();
  await expect(page.getByRole('heading', { name: 'Maria Lind' })).toBeVisible();
  await pressAgain(page.getByRole('button', { name: 'Boka ett samtal' })); // it has taken the place of "Försök igen"
  await page.getByRole('radio', { name: /^Nej/ }).click();
  const time = page.getByPlaceholder('När kan vi ringa dig?');
  await time.fill('Tisdag efter 14');
  await server.rule({ method: 'POST', path: '/web/patient_onboarding/complete', delay_ms: 1500 });
  await pressAgain(page.getByRole('button', { name: 'Boka ett samtal' }));
  await page.getByRole('radio', { name: /^Ja/ }).press('Space');
  await time.press('Backspace');
  await expect(time).toHaveValue('Tisdag efter 14');

  await expect(page.getByRole('heading', { name: 'Nu är du registrerad' })).toBeVisible();
  const [ids, completed, wish, refreshed] = (await requests(server, 109)).slice(-4);
  expect(ids?.call).toBe('PUT patient_onboarding');
  expect(ids?.body).toMatchObject({ onboarding_device_type: 'web', most_painful_joint: 'right_knee', specific_joint_pain: 4, weight: 80 });
  expect(completed).toEqual({ call: 'POST patient_onboarding/complete', body: { first_day_activities_variant: 'warm_start' } });
  expect(wish).toEqual({
    call: 'POST patient_onboarding/suggest_kickoff_appointment',
    body: { suggested_kickoff_message: 'Tisdag efter 14' },
  });
  expect(refreshed?.call).toBe('GET /api/me');

  await page.getByRole('button', { name: 'OK' }).click();
  await expect(planBuilding(page)).toBeVisible();
  await expect(introduction(page)).toBeVisible({ timeout: 8000 });
  await expect(planBuilding(page)).toHaveCount(0);
});

const aboutTheNeck: Replies = [
  ['Vad vill du ha hjälp med?', 'Nacke'],
  ['undersökt din nacke', 'Ja'],
  ['Hur ofta har du ont i nacken?', 'Varje dag'],
  ['När har du ont i nacken?', ['När jag rör nacken']],
  ['besvären samtidigt', ['Huvudvärk']],
];

test('patients of payer 34 come from the last question to their plan without a call, after a second try if the first one fails', async ({
  openAs,
  server,
}) => {
  const page = await openAs('payer34');
  await startIntake(page);
  await answerAll(page, [
    ...aboutTheNeck,
    ['Beror smärtan på en olycka', 'Nej'],
    ['nedsatt eller förändrad känsel', 'Nej'],
    ['Har du blivit svagare', 'Nej'],
    ['cancer', 'Nej'],
    ['Hur ont har du i genomsnitt haft i din nacke', 4],
    ['smärta har du haft som strålar', 0],
    ...aboutTheBody.slice(0, -1),
  ]);
  await server.rule({ method: 'POST', path: '/web/patient_onboarding/complete', status: 500 });
  await answerAll(page, aboutTheBody.slice(-1));
  await page.getByRole('button', { name: 'OK' }).click();
  await pressAgain(page.getByRole('button', { name: 'Nästa' }));

  await expect(planBuilding(page)).toBeVisible();
  const calls = await requests(server, 111);
  const first = calls.findIndex(({ call }) => call === 'PUT patient_onboarding');
  const ending = [
    'PUT patient_onboarding',
    'PUT patients/111/assign_therapist',
    'PUT patient_onboarding',
    'POST patient_onboarding/complete',
    'GET /api/me',
  ];
  expect(calls.slice(first).map(({ call }) => call)).toEqual([...ending.slice(0, 3), ...ending]); // what a rule refuses is nobody's
  expect(calls[first + 3]?.body).toEqual(calls[first]?.body);
  await page.goBack(); // there is nothing to go back to: the app opens at once
  await expect(introduction(page)).toBeVisible({ timeout: 3000 });
});

test('a patient who needs a doctor first counts as such only once they log out', async ({ openAs, server }) => {
  const page = await openAs('new');
  await startIntake(page);
  expect(await telemetry(page)).not.toMatch(/"screen","name":"(Main|Onboarding)"/); // what waits for its code was never seen
  await answerAll(page, [...aboutTheNeck, ['Beror smärtan på en olycka', 'Ja, men ingen läkare har undersökt mig']]);
  await expect(page.getByRole('heading', { name: 'Träffa en läkare först' })).toBeVisible();

  await page.getByRole('button', { name: 'Stäng' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Nej' }).click();
  expect(await telemetry(page)).not.toContain('User Disqualified');
  await pressAgain(page.getByRole('button', { name: 'Stäng' }));
  await server.rule({ method: 'DELETE', path: '/web/push_notification_tokens/*', delay_ms: 1500 }); // what was told is gone with the page
  await page.getByRole('dialog').getByRole('button', { name: /^Ja/ }).click();
  expect(await telemetry(page)).toContain('User Disqualified');
  await expect(page.getByRole('button', { name: 'Skapa konto' })).toBeVisible();
});

test('the question for a rating of the first call waits until Today is in front', async ({ openAs, server, page: tab }) => {
  await server.steer('PATCH', 'settings', { drop_in_step_ms: 600_000 });
  await server.steer('PATCH', 'patients/112', { drop_in: { state: 'claimed' } });
  await tab.clock.install();
  const page = await openAs('intro');
  await expect(page.getByText('Ditt startsamtal')).toBeVisible();

  await introduction(page).click();
  const slide = page.getByRole('heading').last();
  const words = (await slide.textContent()) ?? '';
  await server.steer('PATCH', 'patients/112', { drop_in: { state: null } });
  const asked = () => server.received('GET', '/web/patients/112/drop_in_call_status_push').then(({ length }) => length);
  const before = await asked();
  await page.clock.fastForward(30_000);
  await expect.poll(asked).toBeGreaterThan(before);
  await expect(slide).toHaveText(words);

  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Hur var samtalet?' })).toBeVisible();
  await page.getByRole('button', { name: 'Stäng' }).last().click();
  await page.clock.fastForward(60_000);
  await expect(introduction(page)).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Hur var samtalet?' })).toHaveCount(0);
});
