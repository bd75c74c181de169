import { plainActivity, steps, type Samples } from '../../test/samples';
import type { CoverageStack } from './check/coverageStack';
import type { ReferralStack } from './referral/referralContext';
import type { coverageRoutes } from './routes';

const american = { patient: 'us-trial', settings: { BUILD_FOR_MARKET: 'US' } };
const doctor = { firstName: 'Grace', lastName: 'Young', phone: '(202) 555-0123' };
const activity = plainActivity('subscription');
const insurance = { id: 143, name: 'Elm Health', copay_consent: false, eligibility_check_id: '00143', medicare: false };
const offer = { activity, insurance, freeTrialDays: 14 };

export const coverageSamples: Samples<keyof typeof coverageRoutes> = {
  Coverage: steps<CoverageStack>({
    CoverageIntro: { ...american, params: { activity } },
    HealthPlanSelection: { ...american, params: { coverageType: 'Primary' } },
    EditPersonalInformation: american,
    Confirmation: american,
    CoverageError: { ...american, params: { translate: 'TRANSLATION.COVERAGE_ACTIVITY.ERROR.INCORRECT_PATIENT_DETAILS' } },
    ConfirmUniversalCoverage: { ...american, params: offer },
    UniversalCoverageStarted: { ...american, params: offer },
    TrialIntro: { ...american, params: { activity, healthPlan: { state: 'NOT_SUPPORTED', name: 'Dogwood Health' } } },
    TrialAddCard: { ...american, params: { activity } },
  }),
  BookReferralCall: steps<ReferralStack>({
    _intro: american,
    _doctor_verify: { ...american, params: doctor },
    _doctor_info: american,
    _doctor_info_confirm: { ...american, params: doctor },
    _manual: american,
    _support: american,
  }),
};
