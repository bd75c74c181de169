import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import { PremiumBillingPeriod } from '@/payments/routes';

import type { PremiumStack } from './premiumStack';

/** Asks whether the plan is to be paid by the month or by the year. */
export function PremiumBillingPeriodScreen({ navigation, route }: NativeStackScreenProps<PremiumStack, 'PremiumBillingPeriod'>) {
  const { kvPremiumType: premiumType, location } = route.params;
  return (
    <PremiumBillingPeriod
      kvPremiumType={premiumType}
      location={location}
      onPackagePicked={selectedPricePackage =>
        navigation.push('PremiumCheckout', {
          selectedPricePackage,
          premiumType,
          location,
          analyticsParams: { billing_period: selectedPricePackage.interval, premiumType, location },
        })
      }
    />
  );
}
