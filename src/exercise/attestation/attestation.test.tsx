import { screen, waitFor } from '@testing-library/react';

import { openApp } from '../../../test/openApp';
import { plannedActivity } from '../../../test/plannedActivity';
import { playServer } from '../../../test/playServer';
import { attestationBody, noAnswers, withProvider } from './answers';

const ready = (name: string) => screen.findByRole('button', { name }, { timeout: 15_000 });

async function openFor(state: string) {
  vi.stubGlobal('platformSettings', { BUILD_FOR_MARKET: 'US' });
  const server = playServer();
  const profile = server.world.byEmail('us-trial@example.com')!.user.patient_profile;
  profile.us_state = { code: state };
  const activity = plannedActivity(server, 'us-trial', 'attestation_form');
  return { server, patient: await openApp(server, 'us-trial', 'Attestation', { activity }) };
}
const sent = (server: ReturnType<typeof playServer>) => server.received('PUT attestation_forms/*').map(({ body }) => body);

test('another answer withdraws the consents, and keeps the provider', () => {
  const providerInfo = { firstName: 'Ann', lastName: 'Lee', phoneNumber: '5550123' };
  const given = { ...withProvider(noAnswers, true), providerInfo, referralConsent: true, forwardMedicalDataConsent: true };
  expect(attestationBody(withProvider(given, false))).toEqual({
    in_professional_oa_care: false,
    provider_first_name: 'Ann',
    provider_last_name: 'Lee',
    provider_phone: '5550123',
  });
});

test('in Virginia, a patient with a provider names them and agrees to both terms', async () => {
  const { server, patient } = await openFor('VA');
  await ready('Continue');
  await patient.press('Continue');
  (await screen.findByRole('radio', { name: 'Yes' })).click();

  await patient.type('Provider first name', 'Ann');
  await patient.type('Provider last name', 'Lee');
  await patient.type('Provider phone number', '555-0123');
  await patient.press('Next');
  await screen.findByText('Invalid phone number: use digits only');
  await patient.type('Provider phone number', '{Backspace>8}5550123');
  await waitFor(() => expect(screen.queryByText('Invalid phone number: use digits only')).toBeNull());
  await patient.press('Next');

  const [first, second] = await screen.findAllByRole('checkbox');
  first!.click();
  second!.click();
  await patient.press('Complete');
  await waitFor(() => expect(sent(server)).toHaveLength(1));
  expect(sent(server)[0]).toEqual({
    in_professional_oa_care: true,
    care_limit_referral_consent: true,
    forward_medical_data_consent: true,
    provider_first_name: 'Ann',
    provider_last_name: 'Lee',
    provider_phone: '5550123',
  });
}, 60_000);

test('in Louisiana, "No" is all that is asked', async () => {
  const { server, patient } = await openFor('LA');
  await ready('Continue');
  await patient.press('Continue');
  (await screen.findByRole('radio', { name: 'No' })).click();
  await screen.findByText(/^Thank you! Nothing more to do/, undefined, { timeout: 5000 });
  expect(sent(server)).toEqual([{ in_professional_oa_care: false }]);
}, 60_000);

test('where nothing is known to ask, the flow closes', async () => {
  await openFor('CA');
  await screen.findAllByRole('tab');
  expect(screen.queryByTestId('headerCloseButton')).toBeNull();
}, 60_000);
