import type { Page } from '@playwright/test';

import { closeSummary, expect, test, type Server } from './app';
import { answerAll, type Replies } from './intake';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();
const pick = (page: Page, name: string | RegExp) => page.getByRole('radio', { name }).click();

const letSwitch = (server: Server) =>
  server.steer('PATCH', 'patients/120', { user: { patient_profile: { feature_flags: ['TREATMENT_SWITCHING_ENABLED'] } } });

/** From Today to the choice between the present joint and another. */
async function openOffer(page: Page) {
  await page.getByText('Du är redo för nästa steg').click();
  await press(page, 'Fortsätt');
}

async function payByCard(page: Page, number = '4242424242424242') {
  await page.getByLabel('Kortnummer').fill(number);
  await page.getByLabel(/giltig/i).fill('1230');
  await page.getByLabel('Säkerhetskod').fill('123');
  await press(page, 'Betala');
}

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

const switches = '/web/patients/*/treatment_switching/switch_treatment_programs';

test.slow(); // ten questions come first

test('who buys a plan for another joint gets its treatment, although the change fails at first', async ({ openAs, server }) => {
  await letSwitch(server);
  await server.rule({ method: 'POST', path: switches, status: 500 });
  const page = await openAs('offer');
  await closeSummary(page);
  await openOffer(page);
  await pick(page, 'Axel');
  await press(page, 'Fortsätt');
  await answerAll(page, aboutTheShoulder);
  await pick(page, /^Premium/);
  await press(page, 'Fortsätt');
  await pick(page, /Per månad/);
  await press(page, 'Fortsätt');
  await payByCard(page);

  const welcome = page.getByRole('heading', { name: 'Välkommen till Premium' });
  await expect(welcome).toBeVisible();
  await page.goBack();
  await expect(welcome).toBeVisible();
  await press(page, 'OK');
  await press(page, 'Försök igen');
  await expect(page.getByRole('heading', { name: 'Välkommen till din nya behandling' })).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByText(/Vecka 1\b/)).toBeVisible();

  const [report, ...others] = await server.received('POST', '/web/patients/*/treatment_switching/initial_health_report');
  expect(others).toEqual([]);
  expect(report?.body).toMatchObject({ most_painful_joint: 'right_shoulder', specific_joint_pain: 6, shoulder_radiating_pain: 2 });
  expect(await server.received('POST', '/web/stripe/subscriptions')).toHaveLength(1);
  expect((await server.received('POST', switches)).map(({ body, status }) => [body, status])).toEqual([
    [null, 500],
    [null, 200],
  ]);
});
