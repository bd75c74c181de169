import { closeSummary, expect, pressAgain, telemetry, test, type Server } from './app';

test.use({ market: 'US', locale: 'en-US' });

const forms = '/web/patients/*/attestation_forms/*';
const patient = 137;
const liveIn = (server: Server, code: string) =>
  server.steer('PATCH', `patients/${patient}`, { user: { patient_profile: { us_state: { code } } } });

test('in Virginia, a patient with a provider names them and agrees to both terms', async ({ openAs, server }) => {
  const page = await openAs('us-trial');
  await closeSummary(page);
  const begin = async () => {
    await page.getByText('Patient attestation').click();
    await page.getByRole('button', { name: 'Continue' }).click();
    await page.getByRole('radio', { name: 'Yes' }).click();
  };
  await begin();

  await page.getByPlaceholder('Provider first name').fill('Ann');
  await page.getByPlaceholder('Provider last name').fill('Lee');
  const phone = page.getByPlaceholder('Provider phone number');
  await phone.fill('555-9876 x2');
  await page.getByRole('button', { name: 'Next' }).click();
  const refusal = page.getByText('Invalid phone number');
  await expect(refusal).toBeVisible();
  await phone.fill('');
  await expect(refusal).toBeHidden();
  await phone.fill('555-9876');
  await pressAgain(page.getByRole('button', { name: 'Next' }));

  await page.getByRole('checkbox').first().click();
  await page.getByRole('button', { name: 'Close' }).click();
  await begin();
  await pressAgain(page.getByRole('button', { name: 'Next' }));
  const complete = page.getByRole('button', { name: 'Complete' });
  await page.getByRole('checkbox').last().click();
  await expect(complete).toBeDisabled(); // what was agreed to before the flow was closed does not count
  await page.getByRole('checkbox').first().click();
  await complete.click();
  await expect(page.getByText('Thank you!')).toBeVisible();
  expect(await server.bodies('PUT', forms)).toEqual([
    {
      in_professional_oa_care: true,
      care_limit_referral_consent: true,
      forward_medical_data_consent: true,
      provider_first_name: 'Ann',
      provider_last_name: 'Lee',
      provider_phone: '5559876',
    },
  ]);
  expect(await telemetry(page)).not.toMatch(/5559876|"Lee"/);
});

test('in Louisiana, "No" is all that is asked; where nothing is known to ask, the flow closes', async ({ openAs, server }) => {
  await liveIn(server, 'CA');
  const page = await openAs('us-trial');
  await closeSummary(page);
  const card = page.getByText('Patient attestation');
  await card.click();
  await expect(page.getByRole('button', { name: 'Continue' })).toBeHidden();

  await liveIn(server, 'LA');
  await page.reload();
  await card.click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('radio', { name: 'No' }).click();
  await expect(page.getByText(/^Thank you! Nothing more to do/)).toBeVisible();
  expect(await server.bodies('PUT', forms)).toEqual([{ in_professional_oa_care: false }]);
});
