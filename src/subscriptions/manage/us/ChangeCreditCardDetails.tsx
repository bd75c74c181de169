import { useNavigation } from '@react-navigation/native';

import { go } from '@/core/navigation/go';
import { getErrorModalConfig } from '@/core/payments/cardErrors';
import { useStaysWhileSending } from '@/core/useStaysWhileSending';
import { useApi } from '@/core/server/useApi';
import { useSaveUsCard } from '@/core/subscriptions/useSaveUsCard';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { NewCardForm } from '@/design-system/payments/NewCardForm';

/** Takes another card for a US plan, and leads back to that plan's page in the settings. */
export default function ChangeCreditCardDetails() {
  const navigation = useNavigation();
  const { escalateError } = useApi();
  const saveCard = useSaveUsCard();
  const { whileSending, isSending } = useStaysWhileSending();

  async function save() {
    try {
      await whileSending(() => saveCard());
    } catch (error) {
      escalateError(error, getErrorModalConfig(error));
      return;
    }
    analytics.track(AnalyticEvents.PAYMENT.CREDIT_CARD_DETAILS_CHANGED);
    const params = { showCreditCardChangeSuccess: true };
    go(navigation, 'Settings', { screen: 'SubscriptionSettings', params, pop: true, initial: false });
  }
  return <NewCardForm onSave={save} isSaving={isSending} />;
}
