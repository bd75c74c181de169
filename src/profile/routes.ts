import type { NavigatorScreenParams } from '@react-navigation/native';

import type { SettingsRoutes } from '@/core/navigation/routes';
import { lazyScreen } from '@/design-system/layout/lazyScreen';
import { page } from '@/design-system/layout/pageOptions';
import { placeholder } from '@/design-system/layout/placeholder';

declare module '@/core/navigation/routes' {
  interface TopScreens {
    Settings: NavigatorScreenParams<SettingsRoutes> | undefined;
    UpdateGoal: { goalId?: number; goalDescription?: string; painValue?: number; functionValue?: number } | undefined;
    AppUpdatesScreen: undefined;
    InviteAFriend: undefined;
  }
  interface SettingsScreens {
    AccountSettings: undefined;
    CloseAccount: undefined;
    NotificationSettings: undefined;
    LocaleSettings: undefined;
    PaymentMethod: undefined;
    About: undefined;
  }
}

/** My page, and what lies behind it. */
export const profileRoutes = {
  Settings: { component: lazyScreen(() => import('./settings/SettingsNavigator')) },
  UpdateGoal: { ...placeholder, options: page('TRANSLATION.PROFILE.ME.GOAL.HEADER', { back: true, close: false }) },
  AppUpdatesScreen: placeholder,
  InviteAFriend: placeholder,
};

export const profileTabs = {
  Explore: placeholder.component,
  Store: placeholder.component,
  Profile: lazyScreen(() => import('./ProfileScreen')),
};
