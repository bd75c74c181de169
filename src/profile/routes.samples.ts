import type { SettingsRoutes } from '@/core/navigation/routes';

import { steps, type Samples } from '../../test/samples';
import type { profileRoutes, profileTabs } from './routes';

export const profileSamples: Samples<keyof typeof profileRoutes | keyof typeof profileTabs> = {
  Explore: { patient: 'explore' },
  Store: {},
  Profile: {},
  Settings: steps<SettingsRoutes>({
    ProfileSettings: {},
    AccountSettings: {},
    CloseAccount: {},
    NotificationSettings: {},
    LocaleSettings: {},
    PaymentMethod: { patient: 'clinic' },
    About: {},
    CoverageSettings: { patient: 'us' },
    DebugInfo: { settings: { DEBUG_INFO: 'true' } },
    ExemptionCard: { patient: 'clinic' },
    CardPaymentDetails: { patient: 'clinic' },
    KvPremiumSubscriptionSettings: { patient: 'selfcare' },
    SubscriptionSettings: { patient: 'us' },
    SelfcareReceipts: { patient: 'selfcare' },
    SelfcareCancelSurvey: { patient: 'selfcare' },
  }),
  UpdateGoal: { patient: 'selfcare' },
  AppUpdatesScreen: {},
  InviteAFriend: {},
};
