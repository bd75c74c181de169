import { lazyScreen } from '@/design-system/layout/lazyScreen';

/** Making an account, in the steps of the market. */
export const signupRoutes = {
  Signup: lazyScreen(() => import('./SignupSwitchNavigator')),
};
