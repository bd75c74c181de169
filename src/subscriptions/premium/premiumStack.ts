import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import type { PricePackage } from '@/core/payments/prices';
import type { PremiumType } from '@/core/subscriptions/subscription';
import type { TreatmentSwitchingJoints } from '@/core/treatment/availableJoints';
import type { HealthQuestionParams } from '@/health-questions/routes';

/** Where the patient came across guided care: "Today", "Settings" or "UniversalLink". It goes through every step, for the analytics. */
interface Step {
  location?: string;
  analyticsParams?: Record<string, unknown>;
}

/** The screens within "KvPremium". */
export type PremiumStack = {
  /** True when the payer's part of the treatment ends; false when it is another joint that needs a plan. */
  SelfCareAboutScreen: { isHeadsupActivity?: boolean } | undefined;
  KvPremiumChooseTreatment: { availableJoints: TreatmentSwitchingJoints; isHeadsupActivity: boolean };
  HeadsUpHealthQuestions: HealthQuestionParams;
  ExploreHealthQuestions: HealthQuestionParams;
  TSHealthQuestions: HealthQuestionParams;
  KvPremiumChoosePremiumType: undefined;
  GuidedCareAbout: Step | undefined;
  PremiumBillingPeriod: Step & { kvPremiumType: PremiumType };
  PremiumCheckout: Step & { selectedPricePackage: PricePackage; premiumType: PremiumType };
  KvPremiumPromoCode: undefined;
  PremiumStarted: Step & { selectedPricePackage: PricePackage; premiumType: PremiumType };
  GuidedCareSuccess: Step & { selectedPricePackage: PricePackage; isUpgrade: boolean };
};

/**
 * Open the next step with `push`. It may follow an answer that arrives while a dialog lies above the flow, and `navigate` would close that
 * dialog before it was read.
 */
export type PremiumNavigation = NativeStackNavigationProp<PremiumStack>;
