import type { Page } from '@playwright/test';

import { closeSummary, expect, test } from './app';

test.use({ settings: { DEBUG_INFO: 'true' } });

const store = (page: Page, values: object) =>
  page.addInitScript(stored => {
    for (const [key, value] of Object.entries(stored)) localStorage.setItem(key, JSON.stringify(value));
  }, values);
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

test('a new patient with a painful neck stands in the introduction after one press', async ({ page, server }) => {
  await page.goto('/');
  await press(page, 'Debug');
  await press(page, 'QuickOnboarding');
  await page.getByRole('radio', { name: 'Neck patient' }).click();
  await press(page, 'Onboard user');
  await expect(page.getByText('Introduktion')).toBeVisible();

  expect(await server.bodies('PUT', '/web/patient_onboarding')).toEqual([
    expect.objectContaining({ last_name: 'Lastname', gdpr_consent: true }),
    expect.objectContaining({ most_painful_joint: 'neck', specific_joint_pain: 7 }),
  ]);
  const all = (await server.steer('GET', 'requests')) as { method: string; path: string }[];
  const calls = all.map(({ method, path }) => `${method} ${path.replace(/\d+/, '*')}`);
  expect(calls.slice(calls.indexOf('POST /auth/email/sign_up')).slice(0, 9)).toEqual([
    'POST /auth/email/sign_up',
    'POST /auth/sign_in',
    'GET /api/me',
    'PUT /web/patient_onboarding',
    'PUT /web/patient_onboarding',
    'PUT /web/patients/*/assign_therapist',
    'POST /web/patient_onboarding/complete',
    'POST /web/patient_onboarding/suggest_kickoff_appointment',
    'GET /api/me',
  ]);
});

test('a patient travels two weeks ahead, and a journey that fails leaves them where they are', async ({ page, openAs, server }) => {
  test.slow(); // the app starts twice
  await store(page, { SHOW_TIME_TRAVEL: true });
  await openAs('today');
  await closeSummary(page);
  const path = '/qa/treatment/complete_week';
  const travel = async () => {
    await press(page, 'Travel by weeks');
    await press(page, '2 week(s)');
  };
  await server.rule({ method: 'POST', path, times: 0, disconnect: true });
  await travel();
  await press(page, 'OK');
  await expect(page.getByText('Vecka 2')).toBeVisible();
  await server.steer('DELETE', 'rules');
  const before = await server.received('POST', path);

  let starts = 0;
  page.on('load', () => (starts += 1));
  await travel();
  await expect(page.getByText('Vecka 4')).toBeVisible();
  expect(starts).toBe(1);
  expect(await server.received('POST', path)).toHaveLength(before.length + 2);
});

test('another server never sees the sign-in for this one', async ({ page, openAs }) => {
  const authorizations: (string | undefined)[] = [];
  await page.route('http://other.test/**', route => {
    authorizations.push(route.request().headers().authorization);
    return route.fulfill({ status: 204, headers: { 'access-control-allow-origin': '*' } });
  });
  await store(page, { SHOW_DEVELOPER_TOOLS: true });
  await openAs('today');
  await closeSummary(page);

  await press(page, 'Debug bar');
  await press(page, 'Debug');
  await press(page, 'Navigate to');
  await press(page, 'Debug bar');
  await press(page, 'Backend');
  await page.getByRole('radio', { name: 'Custom' }).click();
  await page.getByLabel('Rails').fill('http://other.test/web');
  await press(page, 'Apply');

  await expect(page.getByRole('button', { name: 'Logga in' })).toBeVisible();
  expect(authorizations.length).toBeGreaterThan(0);
  expect(authorizations.filter(Boolean)).toEqual([]);
});
