import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';

import type { TopRoutes } from '@/core/navigation/routes';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';
import { defaultStackScreenOptions } from '@/design-system/layout/defaultStackScreenOptions';
import { HeaderTitle } from '@/design-system/layout/HeaderTitle';
import { HeaderCloseButton } from '@/design-system/layout/NavigationHeaderButtons';
import { useTranslate } from '@/localisation/useTranslate';

import CardPaymentDetailsScreen from './CardPaymentDetailsScreen';
import ExemptionCardScreen from './ExemptionCardScreen';
import { PaymentDetailsFlowContext, type PaymentDetailsStack } from './paymentDetailsFlow';
import { PaymentSelectionScreen } from './PaymentSelectionScreen';

const Stack = createNativeStackNavigator<PaymentDetailsStack>();

/** Asks how the patient fee will be paid: with an exemption card, or from a payment card. */
export default function PaymentDetailsNavigator({ route }: NativeStackScreenProps<TopRoutes, 'PaymentDetails'>) {
  const translate = useTranslate();
  const close = usePopOwnRoute();
  const shared = defaultStackScreenOptions(close);

  return (
    <PaymentDetailsFlowContext value={{ ...route.params, routeKey: route.key, close }}>
      <Stack.Navigator
        initialRouteName={route.params?.initialRouteName ?? 'PaymentSelection'}
        screenOptions={props => ({
          ...shared(props),
          title: translate('TRANSLATION.PATIENT_CLAIM.CARD_TITLE'),
          headerTitle: ({ children }) => <HeaderTitle testID="payment">{children}</HeaderTitle>,
          headerRight: () => <HeaderCloseButton testID="closeButton" onPress={close} />,
        })}
      >
        <Stack.Screen name="PaymentSelection" component={PaymentSelectionScreen} />
        <Stack.Screen name="CardPaymentDetails" component={CardPaymentDetailsScreen} />
        <Stack.Screen name="ExemptionCard" component={ExemptionCardScreen} />
      </Stack.Navigator>
    </PaymentDetailsFlowContext>
  );
}
