import { steps, type Samples } from '../../test/samples';
import type { OnboardingStack } from './onboardingStack';
import type { onboardingRoutes } from './routes';

const swedish = { patient: 'new' };
const british = { patient: 'uk-new', settings: { BUILD_FOR_MARKET: 'UK' } };
const american = { patient: 'us-clinic', settings: { BUILD_FOR_MARKET: 'US' } };
const insurance = { id: 1, name: 'Alder Health', copay_consent: false, eligibility_check_id: '1', medicare: false };

export const onboardingSamples: Samples<keyof typeof onboardingRoutes | 'Onboarding'> = {
  Onboarding: steps<OnboardingStack>({
    InvitationScreen: british,
    InvitationCodeScreen: british,
    PayerSelection: british,
    NHSScreen: british,
    PrimaryCareGroup: american,
    SelectPrimaryCareGroupScreen: { ...american, params: { providerGroups: [{ id: 1, name: 'Harbour Clinic' }] } },
    WelcomeToKorvana: swedish,
    ScreeningWelcome: american,
    HealthQuestions: swedish,
    PrimaryInsurance: american,
    SupportedFlow: { ...american, params: { insurance } },
    ConfirmUnsupported: { ...american, params: { insurance, freeTrialDays: 7 } },
    ConfirmedUnsupported: { ...american, params: { insurance, freeTrialDays: 7 } },
    DropInCall: { patient: 'dropin' },
    CallPreparationGuidelinesOnboarding: { patient: 'dropin', params: { callType: 'video' } },
    PhysioMatching: american,
    PhysioIntro: swedish,
    PhysioCall: swedish,
    RegistrationComplete: swedish,
    PlanBuilding: swedish,
  }),
  CallRating: {},
};
