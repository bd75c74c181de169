import type { NavigatorScreenParams } from '@react-navigation/native';

import { lazyScreen } from '@/design-system/layout/lazyScreen';
import { closable, page } from '@/design-system/layout/pageOptions';

import type { PremiumStack } from './premium/premiumStack';

declare module '@/core/navigation/routes' {
  interface TopScreens {
    KvPremium: NavigatorScreenParams<PremiumStack> | undefined;
    PremiumCapResetInfo: undefined;
    ChangeCreditCardDetails: undefined;
    SelfcareChangeCreditCardDetails: { onCreditCardChangeSuccess?: () => void } | undefined;
    TSConfirmationModal: { mostPainfulJoint: string };
    TSTimeToSwitchConfirmation: undefined;
  }
  interface SettingsScreens {
    KvPremiumSubscriptionSettings: undefined;
    SubscriptionSettings: { showCreditCardChangeSuccess?: boolean } | undefined;
    SelfcareReceipts: undefined;
    SelfcareCancelSurvey: undefined;
  }
}

const changeCard = page('TRANSLATION.CHANGE_CC.TITLE', { testID: 'settingsScreen' });

/** The plans that patients pay themselves, and the change to another joint. */
export const subscriptionsRoutes = {
  KvPremium: { component: lazyScreen(() => import('./premium/KvPremiumNavigator')), options: { trackScreen: false } as const },
  PremiumCapResetInfo: {
    component: lazyScreen(() => import('./premium/PremiumCapResetInfo')),
    options: page('TRANSLATION.PREMIUM.CAP_RESET_INFO.HEADER', { back: true }),
  },
  ChangeCreditCardDetails: { component: lazyScreen(() => import('./manage/us/ChangeCreditCardDetails')), options: changeCard },
  SelfcareChangeCreditCardDetails: {
    component: lazyScreen(() => import('./manage/SelfcareChangeCreditCardDetailsScreen')),
    options: changeCard,
  },
  TSConfirmationModal: { component: lazyScreen(() => import('./switch/TSConfirmationModal')) },
  TSTimeToSwitchConfirmation: { component: lazyScreen(() => import('./switch/TSTimeToSwitchConfirmation')), options: closable },
};

export const subscriptionsSettings = {
  KvPremiumSubscriptionSettings: {
    component: lazyScreen(() => import('./manage/self-care/KvPremiumSubscriptionScreen')),
    title: 'TRANSLATION.PROFILE.ITEMS.SUBSCRIPTION',
  },
  SubscriptionSettings: {
    component: lazyScreen(() => import('./manage/us/SubscriptionScreen')),
    title: 'TRANSLATION.PROFILE.ITEMS.SUBSCRIPTION',
  },
  SelfcareReceipts: {
    component: lazyScreen(() => import('./manage/receipts/SelfcareReceiptsScreen')),
    title: 'TRANSLATION.PROFILE.ITEMS.RECEIPT',
  },
  SelfcareCancelSurvey: {
    component: lazyScreen(() => import('./manage/cancel/SelfcareCancelSurveyNavigator')),
    options: { gestureEnabled: false, animation: 'slide_from_bottom' },
  },
} as const;
