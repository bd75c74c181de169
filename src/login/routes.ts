import { lazyScreen } from '@/design-system/layout/lazyScreen';

import LoginNavigator from './LoginNavigator';

/** The screens before sign-in, and the way out of it. */
export const loginRoutes = {
  Login: LoginNavigator, // the first page of most visits
  MarketSelection: lazyScreen(() => import('./MarketSelectionScreen')),
  LocaleSelection: lazyScreen(() => import('./LocaleSelectionScreen')),
  Logout: lazyScreen(() => import('./LogoutModal')),
};
