import { createNativeStackNavigator } from '@react-navigation/native-stack';

import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import type { Options } from '@/design-system/layout/pageOptions';

import PremiumBillingPeriod from '../PremiumBillingPeriod';
import PremiumCheckout from '../PremiumCheckout';
import SelfcareChangeCreditCardDetails from '../SelfcareChangeCreditCardDetails';
import { PaymentItem } from './PaymentItem';
import { PtOnDemandInfo } from './PtOnDemandInfo';
import type { Purchase, PurchaseStack } from './purchaseStack';
import { SelectConsultation } from './SelectConsultation';

interface PaymentNavigatorProps extends Purchase {
  onPaid: () => void;
  /** Called whenever a step comes into view. */
  onStep: (step: { isFirst: boolean; goBack: () => void }) => void;
}

const Stack = createNativeStackNavigator<PurchaseStack>();

/** Its steps are no screens of their own for the analytics. */
const options: Options = { headerShown: false, gestureEnabled: false, animation: 'slide_from_right', trackScreen: null };

/** The steps of a purchase within the sheet: a single consultation, or guided care. */
export const PaymentNavigator = ({ initialRouteName, productToBuy, onPaid, onStep }: PaymentNavigatorProps) => (
  <Stack.Navigator
    initialRouteName={initialRouteName}
    screenOptions={options}
    screenListeners={({ navigation }) => ({
      focus: () => onStep({ isFirst: navigation.getState().index === 0, goBack: () => navigation.goBack() }),
    })}
  >
    <Stack.Screen name="PtOnDemandInfo" component={PtOnDemandInfo} />
    <Stack.Screen name="SelectConsultation" component={SelectConsultation} />
    <Stack.Screen name="PaymentItem">
      {({ route }) => <PaymentItem price={route.params?.price} productToBuy={productToBuy} onPaid={onPaid} />}
    </Stack.Screen>
    <Stack.Screen name="PremiumBillingPeriod">
      {({ navigation, route }) => (
        <PremiumBillingPeriod
          kvPremiumType={route.params.premiumType}
          location={route.params.location}
          onPackagePicked={selectedPricePackage => navigation.push('PremiumCheckout', { ...route.params, selectedPricePackage })}
        />
      )}
    </Stack.Screen>
    <Stack.Screen name="PremiumCheckout">
      {({ navigation, route }) => (
        <PremiumCheckout
          {...route.params}
          onSubscriptionCreated={onPaid}
          onSubscriptionUpgraded={onPaid}
          onChangeCreditCardPressed={onCreditCardChangeSuccess => {
            analytics.track(AnalyticEvents.PAYMENT.CREDIT_CARD_DETAILS_CHANGE_INITIATED);
            navigation.push('ChangeCreditCardDetails', { onCreditCardChangeSuccess });
          }}
        />
      )}
    </Stack.Screen>
    <Stack.Screen name="ChangeCreditCardDetails">
      {({ navigation, route }) => (
        <SelfcareChangeCreditCardDetails
          onCreditCardChangeSuccess={() => {
            navigation.goBack();
            route.params.onCreditCardChangeSuccess();
          }}
        />
      )}
    </Stack.Screen>
  </Stack.Navigator>
);
