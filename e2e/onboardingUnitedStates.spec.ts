import type { Page } from '@playwright/test';

import { expect, pressAgain, test } from './app';
import { answerAll, startIntake } from './intake';

test.use({ market: 'US' });
test.slow(); // a whole intake comes first

/** A whole intake, from the welcome page on. */
async function answerInAmerica(page: Page) {
  await page.getByRole('radio', { name: 'Both' }).click();
  await startIntake(page);
  await answerAll(page, [
    ['What do you want help with?', 'Knee'],
    ['Which knee hurts the most?', 'Left knee'],
    ['diagnosed with osteoarthritis', 'Yes'],
    ['when you move or put weight on it', 'Yes'],
    ['stiff in the morning', 'No'],
    ['a job with a lot of standing', 'No'],
    ['needed medical care', 'No'],
    ['how much pain have you had', 4],
    ['What is your sex?', 'Female'],
  ]);
  await expect(page.getByRole('heading', { name: 'How tall are you?' })).toBeVisible();
  await page.getByTestId('feetInput').fill('5');
  await page.getByTestId('inchesInput').fill('6');
  await page.getByRole('button', { name: 'Next' }).click();
  await answerAll(page, [['How much do you weigh?', '150']]);
  await page.getByRole('button', { name: 'Date of birth' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByRole('button', { name: 'Next' }).click();
}

test('members of a care group name no insurer, and the question whether to log out stays open when the matching ends below it', async ({
  openAs,
  server,
}) => {
  await server.rule({ method: 'PUT', path: '/web/patients/140/us_provider_group_clinic', status: 500 });
  const page = await openAs('us-clinic');
  await page.getByRole('button', { name: 'I’m not sure' }).click();
  await page.getByRole('dialog', { name: 'What is value-based care?' }).getByRole('button', { name: 'OK' }).click();
  await page.getByRole('button', { name: 'Yes' }).click();
  await page.getByRole('radio', { name: 'Sycamore Joint Clinic' }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await pressAgain(page.getByRole('button', { name: 'Continue' }));
  await answerInAmerica(page);

  await expect(page.getByRole('heading', { name: 'Finding the right physical therapist for you' })).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  const question = page.getByRole('dialog', { name: 'Do you want to sign out?' });
  await expect(page.getByTestId('physioIntro')).toBeAttached({ timeout: 12_000 });
  await expect(question).toBeVisible();
  await question.getByRole('button', { name: 'No, stay' }).click();
  await expect(page.getByRole('heading', { name: 'Maria Lind' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Book a call' })).toBeEnabled();
});

test('a patient whose insurer is not supported accepts the free trial, which begins with the second try', async ({ openAs, server }) => {
  await server.rule({ method: 'PUT', path: '/web/patients/139/subscriptions/activate', status: 500 });
  const page = await openAs('us-new');
  await answerInAmerica(page);
  await page.getByRole('button', { name: 'See all insurers' }).click();
  const sheet = page.getByRole('dialog', { name: 'See all insurers' });
  await sheet.getByRole('searchbox').fill('LM HEA');
  await page.goBack(); // closes the sheet alone, and what was typed is kept
  await pressAgain(page.getByRole('button', { name: 'See all insurers' }));
  await expect(sheet.getByRole('button', { name: / Health$/ })).toHaveCount(1);
  await sheet.getByRole('button', { name: 'Elm Health' }).click();

  const start = page.getByRole('button', { name: 'Start free trial' });
  await expect(page.getByText('14-day free trial')).toBeVisible();
  const accepted = Date.now();
  await start.click();
  await expect(page.getByRole('heading', { name: 'Your 14-day free trial has started' })).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  const [first] = await server.received('GET', '/web/patients/139/subscriptions/recommended_plan');
  expect(Date.parse(first?.at ?? '') - accepted).toBeGreaterThanOrEqual(4000); // the confetti comes first

  const before = (await server.steps(139)).length;
  await pressAgain(start);
  await expect(page.getByRole('heading', { name: 'Finding the right physical therapist for you' })).toBeVisible({ timeout: 10_000 });
  const calls = await server.steps(139);
  expect(calls.slice(before, before + 6).map(({ method, path, body }) => [`${method} ${path}`, body])).toEqual([
    ['GET /web/patients/139/subscriptions/recommended_plan', null],
    ['POST /web/patients/139/subscriptions', { subscription_plan_id: 5 }],
    ['PUT /web/patients/139/assign_therapist', null],
    ['GET /web/us_insurance/payers/143', null],
    ['PUT /web/us_insurance/patient_insurance/139/update_primary_insurance', { insurance_company_id: 143 }],
    ['PUT /web/patients/139/subscriptions/activate', { subscription_plan_id: 5 }],
  ]);
});
