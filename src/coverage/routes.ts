import type { NavigatorScreenParams } from '@react-navigation/native';

import { lazyScreen } from '@/design-system/layout/lazyScreen';

import './openRules';
import type { CoverageStack } from './check/coverageStack';
import type { ReferralStack } from './referral/referralContext';

declare module '@/core/navigation/routes' {
  interface TopScreens {
    Coverage: NavigatorScreenParams<CoverageStack>;
    BookReferralCall: NavigatorScreenParams<ReferralStack> | undefined;
  }
  interface SettingsScreens {
    CoverageSettings: undefined;
  }
}

/** Who pays for a treatment in the US, and the doctor who refers to it. */
export const coverageRoutes = {
  Coverage: { component: lazyScreen(() => import('./check/CoverageNavigator')), options: { trackScreen: false } as const },
  BookReferralCall: { component: lazyScreen(() => import('./referral/ReferralNavigator')), options: { trackScreen: false } as const },
};

/** The steps of the onboarding in which patients in the US name their group of doctors and their insurer. */
export const insurerSteps = {
  PrimaryCareGroup: lazyScreen(() => import('./insurer/PrimaryCareGroupScreen')),
  SelectPrimaryCareGroupScreen: lazyScreen(() => import('./insurer/SelectPrimaryCareGroupScreen')),
  PrimaryInsurance: lazyScreen(() => import('./insurer/PrimaryInsuranceScreen')),
  SupportedFlow: lazyScreen(() => import('./insurer/SupportedFlowScreen')),
  ConfirmUnsupported: lazyScreen(() => import('./insurer/ConfirmUnsupportedScreen')),
  ConfirmedUnsupported: lazyScreen(() => import('./insurer/ConfirmedUnsupportedScreen')),
};

export const coverageSettings = {
  CoverageSettings: { component: lazyScreen(() => import('./settings/CoverageScreen')), title: 'TRANSLATION.PROFILE.ITEMS.COVERAGE' },
} as const;
