import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';

import type { TopRoutes } from '@/core/navigation/routes';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';
import { defaultStackScreenOptions } from '@/design-system/layout/defaultStackScreenOptions';
import { useTranslate } from '@/localisation/useTranslate';

import { PaymentCheckoutScreen } from './PaymentCheckoutScreen';
import { PaymentIntroScreen } from './PaymentIntroScreen';

export type PaymentStack = { PaymentIntro: undefined; PaymentCheckout: undefined };
const Stack = createNativeStackNavigator<PaymentStack>();

/** Takes the card that pays a US plan after its free trial. */
export default function PaymentNavigator({ route }: NativeStackScreenProps<TopRoutes, 'Payment'>) {
  const translate = useTranslate();
  const close = usePopOwnRoute();

  return (
    <Stack.Navigator screenOptions={defaultStackScreenOptions(close)}>
      <Stack.Screen name="PaymentIntro" options={{ headerShown: false }}>
        {({ navigation }) => <PaymentIntroScreen onContinue={() => navigation.navigate('PaymentCheckout')} onClose={close} />}
      </Stack.Screen>
      <Stack.Screen name="PaymentCheckout" options={{ title: translate('TRANSLATION.PAYMENT.TITLE') }}>
        {() => <PaymentCheckoutScreen routeKey={route.key} />}
      </Stack.Screen>
    </Stack.Navigator>
  );
}
