import type { NavigatorScreenParams } from '@react-navigation/native';

import { lazyScreen } from '@/design-system/layout/lazyScreen';
import { page } from '@/design-system/layout/pageOptions';
import { placeholder } from '@/design-system/layout/placeholder';

declare module '@/core/navigation/routes' {
  interface TopScreens {
    Settings: NavigatorScreenParams<SettingsStack> | undefined;
    UpdateGoal: { goalId?: number; goalDescription?: string; painValue?: number; functionValue?: number } | undefined;
    AppUpdatesScreen: undefined;
    InviteAFriend: undefined;
  }
}

export type SettingsStack = {
  ProfileSettings: undefined;
};

/** My page, and what lies behind it. */
export const profileRoutes = {
  Settings: placeholder,
  UpdateGoal: { ...placeholder, options: page('TRANSLATION.PROFILE.ME.GOAL.HEADER', { back: true, close: false }) },
  AppUpdatesScreen: placeholder,
  InviteAFriend: placeholder,
};

export const profileTabs = {
  Explore: placeholder.component,
  Store: placeholder.component,
  Profile: lazyScreen(() => import('./ProfileScreen')),
};
