import { closeSummary, expect, leaveAndReturn, test } from './app';

test('a comment is written on its own page, stands in its box and goes out with the pain', async ({ openAs, server }) => {
  const page = await openAs('knee');
  await closeSummary(page);
  await page.getByRole('button', { name: /Veckorapport/ }).click();
  await page.getByRole('radio', { name: '0', exact: true }).click();
  await page.getByRole('textbox').click();
  await page.keyboard.type('  Stairs hurt\nless today  ');
  await page.getByRole('button', { name: 'Stäng' }).click();
  await page.getByRole('textbox').click();
  await page.goBack(); // closes the page for writing alone
  await expect(page.getByRole('radio', { name: '0', exact: true })).toBeChecked();
  await expect(page.getByRole('textbox')).toHaveValue('  Stairs hurt\nless today  ');
  await page.getByRole('button', { name: 'Spara' }).click();

  await expect(page.getByText('Tack')).toBeVisible();
  const sent = await server.received('PUT', '/web/patients/*/weekly_health_reports/*');
  expect(sent.map(({ body }) => body)).toEqual([{ general_comment: 'Stairs hurt\nless today', specific_joint_pain: 0 }]);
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
