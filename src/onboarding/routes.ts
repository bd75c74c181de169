import { lazyScreen } from '@/design-system/layout/lazyScreen';
import { closable } from '@/design-system/layout/pageOptions';
import { placeholder } from '@/design-system/layout/placeholder';

declare module '@/core/navigation/routes' {
  interface MainScreens {
    Onboarding: undefined;
  }
  interface TopScreens {
    CallRating: undefined;
  }
}

/** The way from a new account to the first day of treatment. */
export const OnboardingNavigator = lazyScreen(() => import('@/design-system/layout/PlaceholderWithLogoutScreen'));

/** What comes of it later on. */
export const onboardingRoutes = {
  CallRating: { ...placeholder, options: closable },
};
