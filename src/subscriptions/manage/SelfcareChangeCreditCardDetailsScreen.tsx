import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import type { TopRoutes } from '@/core/navigation/routes';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';
import { SelfcareChangeCreditCardDetails } from '@/payments/routes';

/** Takes another card for a Swedish patient's plan, closes, and tells the screen that has opened it. */
export default function SelfcareChangeCreditCardDetailsScreen({
  route,
}: NativeStackScreenProps<TopRoutes, 'SelfcareChangeCreditCardDetails'>) {
  const close = usePopOwnRoute();

  function finish() {
    close();
    route.params?.onCreditCardChangeSuccess?.();
  }
  return <SelfcareChangeCreditCardDetails onCreditCardChangeSuccess={finish} />;
}
