import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import type { Insurer } from '@/core/insurance/insurers';
import type { ProviderGroup } from '@/core/user/providerGroups';
import type { HealthQuestionParams } from '@/health-questions/routes';

/** The screens within "Onboarding", in the order in which patients meet them. */
export type OnboardingStack = {
  InvitationScreen: undefined;
  InvitationCodeScreen: undefined;
  PayerSelection: undefined;
  NHSScreen: undefined;
  PrimaryCareGroup: undefined;
  SelectPrimaryCareGroupScreen: { providerGroups: ProviderGroup[] };
  WelcomeToKorvana: undefined;
  ScreeningWelcome: undefined;
  HealthQuestions: HealthQuestionParams;
  PrimaryInsurance: undefined;
  SupportedFlow: { insurance: Insurer };
  ConfirmUnsupported: { insurance: Insurer; freeTrialDays: number };
  ConfirmedUnsupported: { insurance: Insurer; freeTrialDays: number };
  DropInCall: undefined;
  CallPreparationGuidelinesOnboarding: { callType: 'video' };
  PhysioMatching: undefined;
  PhysioIntro: undefined;
  PhysioCall: undefined;
  RegistrationComplete: undefined;
  PlanBuilding: undefined;
};

/**
 * Screens are added with `push`: what a timer or an answer opens may come while a dialog lies above the stack, and `navigate` would
 * close it.
 */
export type OnboardingNavigation = NativeStackNavigationProp<OnboardingStack>;

/** Ends the British steps, without a way back into them: `navigation.reset(toWelcome)`. */
export const toWelcome = { index: 0, routes: [{ name: 'WelcomeToKorvana' as const }] };
