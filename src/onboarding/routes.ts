import type { NavigatorScreenParams } from '@react-navigation/native';

import { lazyScreen } from '@/design-system/layout/lazyScreen';
import { closable } from '@/design-system/layout/pageOptions';

import type { OnboardingStack } from './onboardingStack';

export type { OnboardingNavigation, OnboardingStack } from './onboardingStack';

declare module '@/core/navigation/routes' {
  interface MainScreens {
    Onboarding: NavigatorScreenParams<OnboardingStack> | undefined;
  }
  interface TopScreens {
    CallRating: { onDone: () => void } | undefined;
  }
}

/** The way from a new account to the first day of treatment. */
export const OnboardingNavigator = lazyScreen(() => import('./OnboardingNavigator'));

/** Opened from Today, after the first call. */
export const onboardingRoutes = {
  CallRating: { component: lazyScreen(() => import('./call-rating/CallRatingScreen')), options: closable },
};
