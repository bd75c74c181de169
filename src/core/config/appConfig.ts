import type { PublicNetworkConfig } from '@/core/server/api';
import type { Locale } from '@/core/storage/definitions';
import type { BuildMarket, Market } from './markets';

export type AuthMethod = { method: 'email'; password_reset_url: string } | { method: 'bankid'; bankid_redirect_url: string };

/** Everything that differs between markets and environments. The roots and headers serve every request. */
export interface AppConfig extends PublicNetworkConfig {
  market: Market;
  buildMarket?: BuildMarket;
  auth: AuthMethod;
  locale: Locale;
  /** The languages offered in this market. */
  locales: readonly Locale[];
  statusPage: { pageId: string; componentId: string };
  onboarding: {
    /** True: all activities of the first days are open at once. */
    weekZeroUnlocked: boolean;
    dropInCallEnabled?: boolean;
  };
  /** How a doctor's referral is obtained, where the market needs one. */
  referral?: { type: 'US'; email: string; canOpenCompletedActivity: boolean };
  weeklySummary: { sharing: 'disabled' | 'enabled' | 'experiment' };
  /** The code that invited patients enter, where the market asks for one. */
  invitationCode?: string;
}
