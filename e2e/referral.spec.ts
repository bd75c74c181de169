import { closeSummary, expect, pressAgain, test } from './app';

test.use({ market: 'US' });

test('a patient names the doctor who refers them, and looks at it again later', async ({ openAs, server }) => {
  const contact = '/web/patients/137/us_doctor_contact_info';
  await server.rule({ method: 'GET', path: contact, status: 500 });
  const page = await openAs('us-trial');
  await closeSummary(page);
  const card = page.getByRole('button', { name: 'Your options' });
  await card.click();
  const goOn = page.getByRole('button', { name: 'Continue' });
  await goOn.click();
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await expect(page.getByRole('heading', { name: 'You need a referral' })).toBeVisible();

  await pressAgain(goOn);
  await page.getByPlaceholder('First name').fill('Grace');
  await page.getByPlaceholder('Last name').fill('Young');
  await page.getByPlaceholder('Phone number').fill('(202) 555-O123');
  await page.getByRole('button', { name: 'Next' }).click();
  await expect(page.getByText('Invalid phone number')).toBeVisible();
  await page.getByPlaceholder('Phone number').fill('(202) 555-0123');
  await pressAgain(page.getByRole('button', { name: 'Next' }));
  await page.getByRole('button', { name: 'Send' }).click();

  await expect(card).toContainText('Completed!');
  expect(await server.bodies('PUT', contact)).toEqual([{ first_name: 'Grace', last_name: 'Young', phone_number: '2025550123' }]);
  await pressAgain(card);
  await goOn.click();
  await expect(page.getByText('Grace Young')).toBeVisible();
});
