import type { PricePackage } from '@/core/payments/prices';

import { steps, type Samples } from '../../test/samples';
import type { PremiumStack } from './premium/premiumStack';
import type { subscriptionsRoutes } from './routes';

const monthly: PricePackage = {
  id: 'price_selfcare_month',
  currency: 'SEK',
  intervalCount: 1,
  interval: 'month',
  price: 19_900,
  monthPrice: 19_900,
};
const offer = { patient: 'offer' };
const changesJoint = { patient: 'switch' };
const availableJoints = {
  available: { hip: true, knee: true, lower_back: true, hand: true, shoulder: true, neck: true },
  current: { course_week: 14, location: 'hip' },
  previous: [],
};

export const subscriptionsSamples: Samples<keyof typeof subscriptionsRoutes> = {
  KvPremium: steps<PremiumStack>({
    SelfCareAboutScreen: offer,
    KvPremiumChooseTreatment: { ...changesJoint, params: { availableJoints, isHeadsupActivity: false } },
    HeadsUpHealthQuestions: changesJoint,
    ExploreHealthQuestions: changesJoint,
    TSHealthQuestions: changesJoint,
    KvPremiumChoosePremiumType: offer,
    GuidedCareAbout: { patient: 'selfcare' },
    PremiumBillingPeriod: { ...offer, params: { kvPremiumType: 'selfCare' } },
    PremiumCheckout: { ...offer, params: { selectedPricePackage: monthly, premiumType: 'selfCare' } },
    KvPremiumPromoCode: offer,
    PremiumStarted: { ...offer, params: { selectedPricePackage: monthly, premiumType: 'selfCare' } },
    GuidedCareSuccess: { ...offer, params: { selectedPricePackage: monthly, isUpgrade: false } },
  }),
  PremiumCapResetInfo: {},
  ChangeCreditCardDetails: { patient: 'us', settings: { BUILD_FOR_MARKET: 'US' } },
  SelfcareChangeCreditCardDetails: { patient: 'selfcare' },
  TSConfirmationModal: { ...changesJoint, params: { mostPainfulJoint: 'hip' } },
  TSTimeToSwitchConfirmation: changesJoint,
};
