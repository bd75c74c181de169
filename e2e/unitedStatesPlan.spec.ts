import type { Page } from '@playwright/test';

import { closeSummary, expect, loseAnswer, press, test, tracesOf, typeCard } from './app';

test.use({ market: 'US', locale: 'en-US', timezoneId: 'America/New_York' });

async function openPlan(page: Page) {
  await closeSummary(page);
  await page.getByRole('tab', { name: 'Profile' }).click();
  await press(page, 'Settings');
  await press(page, 'Subscription');
}

test('a cancelled trial goes on once a card is saved for the time after it, although the record cannot be fetched', async ({
  openAs,
  server,
}) => {
  await server.steer('PATCH', 'patients/137', { plan: { status: 'inactive' } });
  const page = await openAs('us-trial');
  await closeSummary(page);
  await press(page, /days left/i);
  await expect(page.getByText('$44.50')).toBeVisible();
  await press(page, 'Claim offer');
  await expect(page.getByText('-$44.50')).toBeVisible();
  await expect(page.getByText(/^Then \$89\.00\/month from next month/)).toBeVisible();

  await typeCard(page, '4000000000000002');
  await press(page, 'Confirm');
  await expect(page.getByText(/^Your card was declined/)).toBeVisible();
  await press(page, 'OK');
  await typeCard(page);
  await server.rule({ method: 'GET', path: '/api/me', status: 500, times: 0 });
  await press(page, 'Confirm');

  await expect(page.getByText('Payment completed')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByRole('button', { name: /days left/i })).toBeDisabled(); // nothing is left to do about the trial
  expect(await server.received('PUT', '/web/patients/*/subscriptions/activate')).toHaveLength(1);
  expect(await tracesOf(page, server)).not.toMatch(/4242 ?4242/);
});

test('a card is not asked for again when only the answer to its save was lost', async ({ openAs }) => {
  const page = await openAs('us-trial');
  await closeSummary(page);
  await press(page, /days left/i);
  await press(page, 'Claim offer');
  await typeCard(page);
  await loseAnswer(page, 'POST', '**/customer/update_payment_method');
  await press(page, 'Confirm');
  await press(page, 'OK');
  await press(page, 'Close');
  await expect(page.getByRole('button', { name: /days left/i })).toBeDisabled();
});

const unpriced = { is_free_trial: true, upcoming_subscription_plan: { id: 5, cost_cents: null } };
const ending = { ...unpriced, upcoming_subscription_plan: null };
for (const [missing, given] of Object.entries({ plan: { status: 404 }, price: { answer: unpriced }, 'next plan': { answer: ending } }))
  test(`a ${missing} that is missing is told in its place, and can be looked up again`, async ({ openAs, server }) => {
    const page = await openAs('us-trial');
    await closeSummary(page);
    const current = { method: 'GET', path: '/web/patients/*/subscriptions/current' };
    await server.rule({ ...current, ...given, times: 2 });
    await press(page, /days left/i);
    await press(page, 'Next');
    await expect(page.getByText('Sorry, something went wrong.')).toBeVisible();
    await press(page, 'Try again');
    await expect(page.getByText('You pay today')).toBeVisible();
  });

test('a cancelled plan names its last day, and stays cancelled when an older answer comes late', async ({ openAs, server }) => {
  const current = { method: 'GET', path: '/web/patients/*/subscriptions/current' };
  const plan = {
    status: 'active',
    is_free_trial: false,
    started_on: '2030-02-10',
    expires_on: '2030-03-10',
    subscription_started: true,
    subscription_plan: { id: 5 },
    upcoming_subscription_plan: { id: 5, cost_cents: 8900 },
    accumulated_discount_cents: null,
  };
  await server.rule({ ...current, answer: plan, times: 0 });
  await server.rule({ method: 'PUT', path: '/web/patients/*/subscriptions/deactivate', answer: { ...plan, status: 'inactive' }, times: 0 });
  const page = await openAs('us');
  await openPlan(page);
  await expect(page.getByText('Next billing date: March 10, 2030')).toBeVisible();

  await press(page, 'Cancel subscription');
  const question = page.getByRole('dialog', { name: 'Do you want to cancel your subscription?' });
  await expect(question).toContainText('March 10, 2030');
  await server.rule({ ...current, answer: plan, times: 0, delay_ms: 1500 });
  const late = page.waitForResponse(/subscriptions\/current/);
  await question.getByRole('button', { name: 'Yes' }).click();
  const cancelled = page.getByText('You can use the app until the billing period ends on March 10, 2030.');
  await expect(cancelled).toBeVisible();
  await late;
  await page.waitForTimeout(300);
  await expect(cancelled).toBeVisible();
});

test('another card pays the plan, whose page says so once', async ({ openAs }) => {
  const page = await openAs('us');
  await openPlan(page);
  await press(page, 'Change credit card');
  await typeCard(page, '5555555555554444');
  await press(page, 'Save');
  const banner = page.getByText('Your credit card was successfully updated!');
  await expect(banner).toBeVisible();
  await expect(page.getByText('**** 4444')).toBeVisible();
  await expect(banner).toBeHidden();

  // The page was not opened a second time.
  await press(page, 'Back');
  await expect(page.getByText('App updates')).toBeVisible();
  await press(page, 'Close');
  await expect(page.getByRole('tab', { name: 'Profile' })).toBeVisible();
});
