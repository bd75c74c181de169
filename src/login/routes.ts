import { lazyScreen } from '@/design-system/layout/lazyScreen';

/** The screens before sign-in, and the way out of it. */
export const loginRoutes = {
  Login: lazyScreen(() => import('./LoginNavigator')),
  MarketSelection: lazyScreen(() => import('./MarketSelectionScreen')),
  LocaleSelection: lazyScreen(() => import('./LocaleSelectionScreen')),
  Logout: lazyScreen(() => import('./LogoutModal')),
};
