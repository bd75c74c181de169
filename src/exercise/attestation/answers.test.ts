import { attestationBody, noAnswers, withProvider } from './answers';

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
