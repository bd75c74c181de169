import type { NavigatorScreenParams } from '@react-navigation/native';

import { lazyScreen } from '@/design-system/layout/lazyScreen';
import { page } from '@/design-system/layout/pageOptions';

import { StoreTab } from './store/StoreTab';

declare module '@/core/navigation/routes' {
  interface TopScreens {
    Settings: NavigatorScreenParams<SettingsRoutes> | undefined;
    UpdateGoal: { goalId?: number; goalDescription?: string; painValue?: number; functionValue?: string } | undefined;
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
  UpdateGoal: {
    component: lazyScreen(() => import('./goals/UpdateGoalScreen')),
    options: page('TRANSLATION.PROFILE.ME.GOAL.HEADER', { back: true, close: false }),
  },
  AppUpdatesScreen: { component: lazyScreen(() => import('./AppUpdatesScreen')) },
  InviteAFriend: { component: lazyScreen(() => import('./invite/InviteAFriendScreen')) },
};

export const profileTabs = {
  Explore: lazyScreen(() => import('./explore/ExploreScreen')),
  Store: StoreTab,
  Profile: lazyScreen(() => import('./me/ProfileScreen')),
};
