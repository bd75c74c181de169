import type { Page } from '@playwright/test';

import { expect, pressAgain, test } from './app';
import { aboutTheBody, answer, answerAll, startIntake } from './intake';

test.slow(); // whole intakes

const goBack = (page: Page) => page.getByRole('button', { name: 'Tillbaka' }).click();

test('a new patient answers every question about the hip, and a failed save loses none of it', async ({ openAs, server }) => {
  const page = await openAs('new');
  await server.rule({ method: 'PUT', path: '/web/patient_onboarding', status: 500, delay_ms: 2000 });
  await startIntake(page);
  await answerAll(page, [
    ['Vad vill du ha hjälp med?', 'Höft'],
    ['Vilken höft gör mest ont?', 'Vänster höft'],
    ['Har du fått diagnosen artros i vänster höft', 'Nej'],
    ['undersökt din vänstra höft', 'Nej'],
    ['Gör det ont i vänster höft när du rör på dig', 'Ja'],
    ['Känns leden stel på morgonen?', 'Ja'],
    ['Hur länge sitter stelheten i?', 'Mer än 1 timme'],
    ['ett arbete där du ofta står', 'Nej'],
    ['skadat vänster höft', 'Nej'],
    ['Hur ont har du i genomsnitt haft i din vänstra höft', 7],
    ['Vilket kön har du?', 'Kvinna'],
    ['När är du född?', '19600203'],
    ['Hur lång är du?', '170'],
  ]);
  await expect(page.getByRole('progressbar')).toHaveAttribute('aria-valuenow', '100');
  const weight = page.getByRole('textbox', { name: 'Hur mycket väger du?' });
  await answer(page, 'Hur mycket väger du?', '70,5');
  await expect(page.getByText('Fyll i din vikt i hela kilo')).toBeVisible();
  await weight.fill('70');
  await pressAgain(page.getByRole('button', { name: 'Nästa' }));
  await expect(weight).toBeHidden();
  await goBack(page); // not while the answers are on their way

  await page.getByRole('button', { name: 'OK' }).click();
  await expect(weight).toHaveValue('70');
  await page.getByRole('button', { name: 'Nästa' }).click();
  await expect(page.getByRole('heading', { name: 'Hur mycket väger du?' })).toBeHidden();

  const [failed, saved] = await server.received('PUT', '/web/patient_onboarding');
  expect(saved?.body).toEqual(failed?.body);
  expect(saved?.body).toMatchObject({
    specific_joint_oa_diagnosed: false,
    pain_under_pressure_or_movement: true,
    stiffness_present: true,
    stiffness_duration: 'more_than',
    works_standing_walking_rotating: false,
    sought_care_for_injured_specific_joint: false,
    specific_joint_pain: 7,
    specific_joint_examined: false,
    most_painful_joint: 'left_hip',
    gender: 'female',
    height: 170,
    height_unit: 'cm',
    weight: 70,
    weight_unit: 'kg',
    birthday: '1960-02-03',
  });
});

test('recent pain has questions of its own, and a patient may take an answer back', async ({ openAs, server }) => {
  await server.steer('PATCH', 'settings', { remote_config: { feature_flag_custom_treatment_enabled: '{"SE":true}' } });
  const page = await openAs('new');
  await startIntake(page);
  await answerAll(page, [
    ['Vad vill du ha hjälp med?', 'Knä'],
    ['Vilket knä gör mest ont?', 'Vänster knä'],
    ['Hur länge har du haft ont i knät?', 'Mindre än 1 månad'],
    ['undersökt ditt knä', 'Ja'],
    ['Hur ofta har du ont?', 'Varje dag'],
    ['Hur ont har du?', 5],
    ['Strålar smärtan ut i benet?', 'Ja'],
    ['Hur ont gör det i benet?', 7],
  ]);
  await expect(page.getByRole('heading', { name: 'Har du ont på natten?' })).toBeVisible();
  await goBack(page);
  await expect(page.getByRole('radio', { name: '7', exact: true })).toBeChecked();
  await pressAgain(page.getByRole('button', { name: 'Tillbaka' }));
  await expect(page.getByRole('radio', { name: 'Ja', exact: true })).toBeChecked();
  await answerAll(page, [
    ['Strålar smärtan ut i benet?', 'Nej'],
    ['Har du ont på natten?', 'Nej'],
    ['Beror smärtan på en olycka', 'Nej'],
    ['Har du ont i bröstet', 'Nej'],
    ['nedsatt eller förändrad känsel', 'Nej'],
    ['cancer', 'Nej'],
    ['Har du gått ner i vikt', 'Nej'],
    ...aboutTheBody,
  ]);
  await expect(page.getByRole('heading', { name: 'Hur mycket väger du?' })).toBeHidden();

  const [saved] = await server.received('PUT', '/web/patient_onboarding');
  expect(saved?.body).toMatchObject({ pain_duration: 'less_than_1_month', pain_frequency: 'daily', specific_joint_pain: 5 });
  expect(Object.keys(saved?.body as object).filter(name => /^(radiating_pain|stiffness_|works_|sought_care_)/.test(name))).toEqual([]);
});
