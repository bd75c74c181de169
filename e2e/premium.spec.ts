import type { Page } from '@playwright/test';

import { closeSummary, expect, leaveAndReturn, press, tapMessage, test, typeCard, type Server } from './app';
import { answerAll, type Replies } from './intake';

test.slow(); // ten questions come first

const pick = (page: Page, name: string | RegExp) => page.getByRole('radio', { name }).click();

const aboutTheShoulder: Replies = [
  ['Vilken axel gör mest ont?', 'Höger axel'],
  ['undersökt din högra axel', 'Ja'],
  ['Hur ofta har du ont i axeln?', 'Varje dag'],
  ['När har du ont i axeln?', ['När jag vilar']],
  ['Beror smärtan på en olycka', 'Nej'],
  ['Har du ont i bröstet', 'Nej'],
  ['cancer', 'Nej'],
  ['Hur ont har du i genomsnitt haft i din högra axel', 6],
  ['strålar ner i armen', 2],
  ['Hur skulle du beskriva smärtan?', ['Molande']],
];

/** From Today to the choice between the present joint and another. */
async function openOffer(page: Page) {
  await page.getByText('Du är redo för nästa steg').click();
  await press(page, 'Fortsätt');
}

async function answerForShoulder(page: Page, replies = aboutTheShoulder) {
  await pick(page, 'Axel');
  await press(page, 'Fortsätt');
  await answerAll(page, replies);
  await expect(page.getByRole('heading', { name: 'Hur vill du fortsätta?' })).toBeVisible();
}

async function payByTheMonth(page: Page) {
  await pick(page, /Per månad/);
  await press(page, 'Fortsätt');
  await typeCard(page);
  await press(page, 'Betala');
}

/** Said aloud too: nobody may wonder whether the payment went through. */
const welcome = (page: Page) => page.getByRole('alert').getByRole('heading', { name: 'Välkommen till Premium' });
const newTreatment = (page: Page) => page.getByRole('heading', { name: 'Välkommen till din nya behandling' });

const letSwitch = (server: Server) =>
  server.steer('PATCH', 'patients/120', { user: { patient_profile: { feature_flags: ['TREATMENT_SWITCHING_ENABLED'] } } });
const paidSwitch = '/web/patients/*/treatment_switching/switch_treatment_programs';

test('who buys a plan for another joint gets its treatment, although the change fails at first', async ({ openAs, server }) => {
  await server.steer('PATCH', 'settings', { webhook_delay_ms: 60_000 });
  await letSwitch(server);
  await server.rule({ method: 'POST', path: paidSwitch, status: 500 });
  const page = await openAs('offer');
  await closeSummary(page);
  await openOffer(page);
  await pick(page, 'Axel');
  await press(page, 'Fortsätt');
  await answerAll(page, aboutTheShoulder.slice(0, 4));
  await expect(page.getByRole('heading', { name: aboutTheShoulder[4]?.[0] })).toBeVisible();
  await tapMessage(page);
  await page.getByRole('tab', { name: /I dag/ }).click();
  await openOffer(page);
  await answerForShoulder(page, aboutTheShoulder.slice(4));
  await pick(page, /^Premium/);
  await press(page, 'Fortsätt');
  await payByTheMonth(page);

  await expect(welcome(page)).toBeVisible();
  await page.goBack();
  await expect(welcome(page)).toBeVisible();
  await press(page, 'OK');
  await press(page, 'Försök igen');
  await expect(newTreatment(page)).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByText('Dag 1 • Vecka 1')).toBeVisible();
  await page.waitForTimeout(500); // the service has not heard of the payment: no reason to speak of a failure
  await expect(page.getByText('Betalningen gick inte igenom.')).toBeHidden();

  expect(await server.bodies('POST', '/web/patients/*/treatment_switching/initial_health_report')).toEqual([
    expect.objectContaining({ most_painful_joint: 'right_shoulder', specific_joint_pain: 6, shoulder_radiating_pain: 2 }),
  ]);
  expect(await server.received('POST', '/web/stripe/subscriptions')).toHaveLength(1);
  expect((await server.received('POST', paidSwitch)).map(({ body, status }) => [body, status])).toEqual([
    [null, 500],
    [null, 200],
  ]);
});

test('answers about another joint are void once the flow was closed, whichever joint is chosen next', async ({ openAs, server }) => {
  await letSwitch(server);
  const page = await openAs('offer');
  await closeSummary(page);
  await openOffer(page);
  await answerForShoulder(page);
  await press(page, 'Stäng');

  await openOffer(page);
  await pick(page, 'Axel');
  await press(page, 'Fortsätt');
  await expect(page.getByRole('heading', { name: aboutTheShoulder[0]?.[0] })).toBeVisible();
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);
  await press(page, 'Stäng');

  await press(page, 'Fortsätt');
  await expect(page.getByRole('radio', { name: /^Knä/ })).toBeChecked();
  await press(page, 'Fortsätt');
  await payByTheMonth(page);
  await expect(welcome(page)).toBeVisible();
  await expect(page.getByText('Dag 3 • Vecka 12')).toBeVisible();
  expect(await server.received('POST', paidSwitch)).toEqual([]);
});

test('a change of treatment that costs nothing is made once, although its answer is lost, and leads to the new plan', async ({
  openAs,
  server,
}) => {
  const switches = '/web/patients/*/switch_treatment_programs';
  await server.steer('PATCH', 'patients/128', { week: { week_number: 5, day: 2 } });
  await server.steer('POST', 'rules', { method: 'POST', path: switches, after: true, status: 502 });
  const page = await openAs('switch');
  await closeSummary(page);
  await page.getByRole('tab', { name: 'Min sida' }).click();
  await press(page, /^Byt/);
  await expect(page.getByRole('heading', { name: 'Är du säker på att det är rätt tillfälle' })).toBeVisible();
  await press(page, 'Fortsätt');
  await answerAll(page, [['Vad vill du ha hjälp med?', 'Axel'], ...aboutTheShoulder]);
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  const record = page.waitForResponse('**/api/me'); // names the new treatment already
  await leaveAndReturn(page);
  await record;
  await press(page, 'Tillbaka');
  await answerAll(page, aboutTheShoulder.slice(-2, -1));
  await expect(page.getByRole('checkbox', { name: 'Molande' })).toBeChecked();
  await press(page, 'Nästa');

  await expect(newTreatment(page)).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Dag 1 • Vecka 1')).toBeVisible();
  expect(await server.bodies('POST', switches)).toEqual([expect.objectContaining({ most_painful_joint: 'right_shoulder' })]);
});
