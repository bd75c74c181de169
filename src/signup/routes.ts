import type { NavigatorScreenParams } from '@react-navigation/native';

import { lazyScreen } from '@/design-system/layout/lazyScreen';

import type { DefaultSignupStack, USSignupStack } from './signupStacks';

declare module '@/core/navigation/routes' {
  interface RootScreens {
    Signup: NavigatorScreenParams<DefaultSignupStack & USSignupStack> | undefined;
  }
}

/** Making an account, in the steps of the market. */
export const signupRoutes = {
  Signup: lazyScreen(() => import('./SignupSwitchNavigator')),
};
