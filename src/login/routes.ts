import type { NavigatorScreenParams } from '@react-navigation/native';

import { lazyScreen } from '@/design-system/layout/lazyScreen';

import LoginNavigator from './LoginNavigator';
import type { LoginStack } from './loginStack';

declare module '@/core/navigation/routes' {
  interface RootScreens {
    Login: NavigatorScreenParams<LoginStack> | undefined;
    MarketSelection: undefined;
    LocaleSelection: undefined;
    /** `onDidConfirm` runs when the patient has confirmed, before the sign-out begins. */
    Logout: { onDidConfirm?: () => void } | undefined;
  }
}

/** The screens before sign-in, and the way out of it. */
export const loginRoutes = {
  Login: LoginNavigator, // the first page of most visits
  MarketSelection: lazyScreen(() => import('./MarketSelectionScreen')),
  LocaleSelection: lazyScreen(() => import('./LocaleSelectionScreen')),
  Logout: lazyScreen(() => import('./LogoutModal')),
};
