import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import { push } from '@/core/navigation/go';
import type { PremiumType } from '@/core/subscriptions/subscription';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { PremiumCheckout } from '@/payments/routes';

import type { PremiumStack } from './premiumStack';

/** Pays the chosen plan and leads on to the thanks for it. */
export function PremiumCheckoutScreen({ navigation, route }: NativeStackScreenProps<PremiumStack, 'PremiumCheckout'>) {
  const { selectedPricePackage, premiumType, location } = route.params;
  const billing_period = selectedPricePackage.interval;

  function thank(bought: PremiumType, isUpgrade: boolean) {
    if (bought === 'selfCare') {
      const analyticsParams = { billing_period, premiumType: bought };
      return navigation.push('PremiumStarted', { selectedPricePackage, premiumType: bought, analyticsParams });
    }
    const analyticsParams = isUpgrade ? undefined : { premiumType: bought, billing_period, location };
    navigation.push('GuidedCareSuccess', { selectedPricePackage, isUpgrade, location, analyticsParams });
  }

  function changeCard(onCreditCardChangeSuccess: () => void) {
    analytics.track(AnalyticEvents.PAYMENT.CREDIT_CARD_DETAILS_CHANGE_INITIATED);
    push(navigation, 'SelfcareChangeCreditCardDetails', { onCreditCardChangeSuccess });
  }

  return (
    <PremiumCheckout
      selectedPricePackage={selectedPricePackage}
      premiumType={premiumType}
      location={location}
      onSubscriptionCreated={bought => thank(bought, false)}
      onSubscriptionUpgraded={bought => thank(bought, true)}
      onChangeCreditCardPressed={changeCard}
    />
  );
}
