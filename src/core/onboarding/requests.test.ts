import { answer, api, received } from '../../../test/plainApi.ts';
import { assignTherapist, patientOnboarding2, patientOnboardingSetAdjustIds, patientOnboardingSuggestKickoffAppointment } from './requests';

test('answers never replace what every part of the record is sent with', async () => {
  answer({});
  await patientOnboarding2(api, 'UK', 'en-GB', { gender: 'female', country_code: 'SE' });
  expect(received[0]?.body).toEqual({ gender: 'female', omit_therapist_assignment: true, country_code: 'GB', language_code: 'en' });
});

test('attribution ids that cannot be had are left out', async () => {
  answer({});
  await patientOnboardingSetAdjustIds(api, 'SE', 'sv-SE');
  expect(received[0]?.body).toMatchObject({ onboarding_device_type: 'web', adjust_device_id: expect.any(String) as string });
  expect(received[0]?.body).not.toHaveProperty('adjust_adid');
});

test('no wish for the first call is sent as null', async () => {
  answer({});
  await patientOnboardingSuggestKickoffAppointment(api, null);
  expect(received[0]?.body).toEqual({ suggested_kickoff_message: null });
});

test('no physiotherapist is an error by name', async () => {
  answer({ therapist_id: null });
  await expect(assignTherapist(api, 3)).rejects.toMatchObject({ message: 'bad assignTherapist response' });
});
