import type { Page } from '@playwright/test';

import { closeSummary, expect, leaveAndReturn, press, pressAgain, tapMessage, telemetry, test, typeCard } from './app';

test.use({ market: 'US', locale: 'en-US', timezoneId: 'America/New_York' });

const card = (page: Page) => page.getByRole('button', { name: 'Check your coverage' });

async function openCheck(page: Page) {
  await closeSummary(page);
  await card(page).click();
  await expect(page.getByRole('heading', { name: 'Check your coverage' })).toBeVisible();
}

const plan = (page: Page, name: 'Primary insurance' | 'Secondary insurance') => page.getByRole('group', { name });

async function choose(page: Page, type: Parameters<typeof plan>[1], insurer: string) {
  await plan(page, type).getByRole('button').first().click();
  await page.getByRole('searchbox').fill(insurer.slice(2).toUpperCase());
  await page.getByRole('button', { name: insurer }).click();
}

test('a plan is found while the member ID stands, and a second one that is removed again is not sent', async ({ openAs, server }) => {
  const page = await openAs('us-trial');
  await openCheck(page);
  const memberId = plan(page, 'Primary insurance').getByPlaceholder('Member ID');
  await memberId.fill('AB 12 '); // as copied
  await plan(page, 'Primary insurance').getByRole('button').first().click();
  await page.mouse.wheel(0, 20_000); // the patient looks through the list before searching
  await expect(page.getByRole('button', { name: 'Plan 1200' })).toBeInViewport();
  await page.waitForTimeout(500); // browsers scroll smoothly
  await page.getByRole('searchbox').pressSequentially('alder', { delay: 100 });
  await expect(page.getByRole('searchbox')).toHaveValue('alder');
  await page.getByRole('button', { name: 'Alder Health' }).dispatchEvent('touchmove');
  await expect(page.getByRole('searchbox')).not.toBeFocused(); // a drag puts the keyboard away
  await page.getByRole('button', { name: 'Alder Health' }).click();
  await expect(memberId).toHaveValue('AB 12 ');

  await tapMessage(page);
  await page.getByRole('tab', { name: 'Today' }).click();
  await card(page).click();
  await expect(plan(page, 'Primary insurance').getByRole('button', { name: /Alder Health/ })).toBeVisible();
  await expect(memberId).toHaveValue('AB 12 ');

  await press(page, 'Add secondary insurance');
  await choose(page, 'Secondary insurance', 'Cedar Health');
  await pressAgain(page.getByRole('button', { name: 'Remove secondary insurance' }));
  await press(page, 'Continue');
  await expect(page.getByRole('heading', { name: 'You are covered' })).toBeVisible({ timeout: 10_000 });
  await press(page, 'Start treatment');

  await expect(card(page)).toContainText('Completed!');
  expect(await server.bodies('POST', '/web/us_insurance/update_insurance_data')).toEqual([
    {
      patient_id: 137,
      first_name: 'Emma',
      last_name: 'Miller',
      birthday: '1958-04-12',
      member_id: 'AB 12',
      insurance_company_id: 1,
    },
  ]);
});

test('fields that nobody has touched follow the record, and a correction that is given up returns to it', async ({ openAs, server }) => {
  const page = await openAs('us-trial');
  await openCheck(page);
  const [firstName, lastName] = ['First name', 'Last name'].map(name => page.getByPlaceholder(name));
  await press(page, 'Change');
  await lastName!.fill('Millers');
  await server.steer('PATCH', 'patients/137', { user: { first_name: 'Emily' } });
  await leaveAndReturn(page);
  await expect(firstName!).toHaveValue('Emily');
  await expect(lastName!).toHaveValue('Millers');
  await page.goBack();
  await press(page, 'Change');
  await expect(lastName!).toHaveValue('Miller');

  await lastName!.fill('Millers');
  await page.getByRole('button', { name: /^Date of birth/ }).click();
  await expect(page.getByRole('combobox').first()).toHaveAccessibleName('Month');
  await press(page, 'OK');
  await firstName!.fill('  ');
  await press(page, 'Done');
  await expect(page.getByText('Please fill in this field')).toBeVisible();
  await firstName!.fill('Emma');
  await server.rule({ method: 'PUT', path: '/web/patients/*', status: 500, times: 1 });
  await press(page, 'Done');
  await press(page, 'OK');
  await page.goBack();
  await press(page, 'Change');
  await server.rule({ method: 'PUT', path: '/web/patients/*', delay_ms: 2000 });
  await press(page, 'Done'); // what could not be saved stands there for the next try
  await page.goBack();
  await expect(lastName!).toBeVisible(); // until it is saved
  await expect(page.getByText('Emma Millers')).toBeVisible();
});

test('a patient who has closed the check is told neither its outcome nor a failure', async ({ openAs, server }) => {
  const results = '/web/async_results/*';
  const page = await openAs('us-trial');
  await closeSummary(page);
  const begin = async (memberId: string) => {
    await pressAgain(card(page));
    await choose(page, 'Primary insurance', 'Cedar Health');
    await plan(page, 'Primary insurance').getByPlaceholder('Member ID').fill(memberId);
    const asked = page.waitForResponse(/async_results/);
    await press(page, 'Continue');
    await asked;
    await plan(page, 'Primary insurance').getByRole('button', { name: 'Clear' }).first().press('Enter'); // too late
    await press(page, 'Close');
  };
  const hearNothing = async () => {
    await page.waitForTimeout(1000);
    await expect(page.getByRole('tab', { name: 'Today' })).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  };

  await begin('7');
  await page.waitForResponse(async answer => answer.url().includes('async_results') && (await answer.text()).includes('success'));
  await hearNothing();
  await card(page).click();
  await expect(plan(page, 'Primary insurance').getByPlaceholder('Member ID')).toHaveValue('7'); // the outcome is still to be told
  await expect(plan(page, 'Primary insurance').getByRole('button', { name: /Cedar Health/ })).toBeVisible();
  await press(page, 'Close');

  await begin('SLOW');
  await server.rule({ method: 'GET', path: results, answer: { data: 'internal error' } });
  await page.waitForResponse(async answer => answer.url().includes('async_results') && (await answer.text()).includes('internal error'));
  await hearNothing();
});

test('a trial that cannot begin leads back to its offer, and begins with the next try', async ({ openAs, server }) => {
  const activation = '/web/patients/*/subscriptions/activate';
  await server.rule({ method: 'PUT', path: activation, status: 500 });
  const page = await openAs('us-trial');
  await openCheck(page);
  await choose(page, 'Primary insurance', 'Elm Health');
  await plan(page, 'Primary insurance').getByPlaceholder('Member ID').fill('7');
  await press(page, 'Continue');
  const start = page.getByRole('button', { name: 'Start free trial' });
  await expect(start).toBeVisible();
  await tapMessage(page); // and comes back to what was typed, of which nothing was sent
  await page.getByRole('tab', { name: 'Today' }).click();
  await card(page).click();
  await press(page, 'Continue');
  await start.click();
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click({ timeout: 10_000 });
  await expect(page.getByText('14-day free trial')).toBeVisible();
  await pressAgain(start);

  await expect(card(page)).toContainText('Completed!', { timeout: 10_000 });
  expect((await server.received('PUT', activation)).map(({ status }) => status)).toEqual([500, 200]);
});

test('a patient without insurance pays with a card, after another one was refused', async ({ openAs }) => {
  const page = await openAs('us-trial');
  await openCheck(page);
  await press(page, 'I don’t have insurance');
  await press(page, 'Next');
  await typeCard(page, '4000000000000002');
  await press(page, 'Confirm');
  await press(page, 'OK');
  await typeCard(page);
  await press(page, 'Confirm');
  await expect(page.getByText('Your free trial has started')).toBeVisible();
  await expect(card(page)).toContainText('Completed!');
  expect(await telemetry(page)).not.toContain('Activity Completed'); // a payment is told of as such alone
});
