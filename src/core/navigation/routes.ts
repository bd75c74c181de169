import type { NavigationProp, NavigatorScreenParams, ParamListBase } from '@react-navigation/native';
import type { ComponentType } from 'react';

import type { TranslationKey } from '@/localisation/textKeys';

import type { ErrorDialogParams } from '../root/actions';

/** The activity of a push notification or a link, opened once the lists are there. */
export interface OpenActivityRequest {
  type: 'physical_examination' | 'self_care';
}

/** The post or comment of a push notification, shown once the group is there. */
export interface GroupsPushNotificationAction {
  postId: number;
  commentId?: number;
}

export type HomeTabs = {
  Explore: undefined;
  PausedTreatment: undefined;
  Activities: { openActivity?: OpenActivityRequest; isAppointmentCancelled?: boolean } | undefined;
  /** When the patient has tapped a notification about a message. */
  Messages: { tappedAt: number } | undefined;
  Groups: { pushNotificationAction?: GroupsPushNotificationAction } | undefined;
  Store: { product?: string } | undefined;
  Profile: undefined;
};

/**
 * The screens of the signed-in app with their parameters. Each feature adds its own, in its `routes.ts`:
 * `declare module '@/core/navigation/routes' { interface TopScreens { … } }`
 */
export interface TopScreens {
  Home: NavigatorScreenParams<HomeTabs> | undefined;
}
export type TopRoutes = { [N in keyof TopScreens]: TopScreens[N] };

/** The screens within "Settings", to which features add theirs in the same way: `interface SettingsScreens { … }` */
export interface SettingsScreens {
  ProfileSettings: undefined;
}
export type SettingsRoutes = { [N in keyof SettingsScreens]: SettingsScreens[N] };

/** The two halves of "Main". */
export interface MainScreens {
  Top: NavigatorScreenParams<TopRoutes> | undefined;
}
export type MainRoutes = { [N in keyof MainScreens]: MainScreens[N] };

/** A dialog's own handle. */
export type DialogNavigation = Pick<NavigationProp<ParamListBase>, 'dispatch' | 'goBack'>;

export type WebViewParams = {
  url?: string;
  title?: TranslationKey | '';
  showBackButton?: boolean;
  showCloseButton?: boolean;
  /** Lets the page use the phone's payment sheet. */
  enableApplePay?: boolean;
  analyticsParams?: Record<string, unknown>;
  /** A text that the page posted, and the address of the page. */
  onMessage?: (text: string, from: string) => void;
  onFileDownload?: (address: string) => void;
};

/** The screens that stand with and without a sign-in. */
export interface RootScreens {
  Main: NavigatorScreenParams<MainRoutes> | undefined;
  WebView: WebViewParams;
  Error: ErrorDialogParams;
  GenericDialog: {
    /** Draws the dialog and closes it through the handle it is given. */
    component: ComponentType<{ navigation: DialogNavigation }>;
    analyticsScreenName?: string;
    analyticsParams?: Record<string, unknown>;
  };
}
export type RootRoutes = { [N in keyof RootScreens]: RootScreens[N] };

/** Every screen that can be opened from anywhere. Each name stands for one place only. */
export type Screens = RootRoutes & MainRoutes & TopRoutes & HomeTabs;
