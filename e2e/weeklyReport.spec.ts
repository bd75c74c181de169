import { closeSummary, expect, leaveAndReturn, press, pressAgain, tapMessage, test } from './app';

test('a comment is written on its own page, stands in its box and goes out with the pain', async ({ openAs, server }) => {
  const page = await openAs('knee');
  await closeSummary(page);
  await page.getByRole('button', { name: /Veckorapport/ }).click();
  await page.getByRole('radio', { name: '0', exact: true }).click();
  await page.getByRole('textbox').click();
  await page.keyboard.type('  Stairs hurt\nless');
  await page.getByRole('button', { name: 'Stäng' }).click();
  await page.getByRole('textbox').click();
  await page.keyboard.type(' today  '); // goes on where the comment ended
  await page.goBack(); // closes the page for writing alone
  await expect(page.getByRole('radio', { name: '0', exact: true })).toBeChecked();
  await expect(page.getByRole('textbox')).toHaveValue('  Stairs hurt\nless today  ');
  await page.getByRole('button', { name: 'Spara' }).click();

  await expect(page.getByText('Tack')).toBeVisible();
  expect(await server.bodies('PUT', '/web/patients/*/weekly_health_reports/*')).toEqual([
    { general_comment: 'Stairs hurt\nless today', specific_joint_pain: 0 },
  ]);
  await expect(page.getByRole('button', { name: /Veckorapport.*Klart/s })).toBeVisible();
});

test('a report whose save is answered during maintenance is done afterwards', async ({ openAs, server }) => {
  const page = await openAs('knee');
  await closeSummary(page);
  await page.getByRole('button', { name: /Veckorapport/ }).click();
  await page.getByRole('radio', { name: '4', exact: true }).click();
  await server.rule({ method: 'PUT', path: '/web/patients/*/weekly_health_reports/*', delay_ms: 2000 });
  const isSaved = page.waitForResponse(/weekly_health_reports/);
  await page.getByRole('button', { name: 'Spara' }).click();
  await server.steer('PATCH', 'settings', { component_status: { app: 'under_maintenance' } });
  await leaveAndReturn(page);
  await expect(page.getByText('Underhåll pågår')).toBeVisible();
  await isSaved;
  await server.steer('PATCH', 'settings', { component_status: { app: 'operational' } });
  await leaveAndReturn(page);
  await expect(page.getByRole('button', { name: /Veckorapport.*Klart/s })).toBeVisible();
});

test('a report that is opened again while it is being saved waits for the outcome: all stands there, or it is done', async ({
  openAs,
  server,
}) => {
  const page = await openAs('knee');
  await closeSummary(page);
  await press(page, /Veckorapport/);
  await page.getByRole('radio', { name: '4', exact: true }).click();
  const save = page.getByTestId('save');

  for (const status of [500, 200]) {
    await server.rule({
      method: 'PUT',
      path: '/web/patients/*/weekly_health_reports/*',
      delay_ms: 4000,
      ...(status === 500 && { status }),
    });
    await pressAgain(save);
    await tapMessage(page);
    await page.getByRole('tab', { name: /I dag/ }).click();
    await press(page, /Veckorapport/);
    await expect(page.getByRole('radio', { name: '4', exact: true })).toBeChecked();
    await expect(save).toHaveAttribute('aria-busy', 'true');
    if (status === 200) break;
    await press(page, 'OK');
    await expect(save).toHaveAttribute('aria-busy', 'false');
    await expect(page.getByRole('radio', { name: '4', exact: true })).toBeChecked();
  }
  await expect(page.getByRole('heading', { name: 'Tack' })).toBeVisible();
  await expect(page.getByRole('button', { name: /Veckorapport.*Klart/s })).toBeVisible();
  expect(await server.received('PUT', '/web/patients/*/weekly_health_reports/*')).toHaveLength(2);
});
