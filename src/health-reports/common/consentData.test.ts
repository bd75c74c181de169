import type { Market } from '@/core/config/markets';
import type { PatientProfile, User } from '@/core/user/user';

import { consentData } from './consentData';

const asked = (market: Market, location: string, profile: Partial<PatientProfile>) => {
  const { showBoa, showConsent, showResearch } = consentData({ location }, { patient_profile: profile } as User, market);
  return showConsent ? [showResearch && 'research', showBoa && 'register'].filter(Boolean) : [];
};

test.each<[market: Market, location: string, profile: Partial<PatientProfile>, asked: string[]]>([
  ['UK', 'hip', { research_consent_state: 'unanswered' }, []],
  ['SE', 'neck', { research_consent_state: 'unanswered' }, ['research']],
  ['SE', 'hip', { research_consent_state: 'unanswered', research_consent_answered_at: '2026-01-01', boa_consent: true }, []],
  ['SE', 'hip', { research_consent_state: 'no' }, ['research', 'register']],
  ['SE', 'hand', { research_consent_state: 'maybe_later', boa_consent: true }, ['research']],
  ['SE', 'knee', { research_consent_state: 'yes' }, ['register']],
  ['SE', 'shoulder', { research_consent_state: 'yes' }, []],
])('in %s with a bad %s and %j a report asks about %j', (market, location, profile, expected) => {
  expect(asked(market, location, profile)).toEqual(expected);
});
