import { getErrorModalConfig } from '@/core/payments/cardErrors';
import { saveCreditCardInfo } from '@/core/payments/saveCreditCardInfo';
import { useStaysWhileSending } from '@/core/useStaysWhileSending';
import { useAppActions } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { reportError } from '@/core/telemetry/trace';
import { NewCardForm } from '@/design-system/payments/NewCardForm';

export interface SelfcareChangeCreditCardDetailsProps {
  /** Called once, after the new card was saved. It closes the screen. */
  onCreditCardChangeSuccess(): void;
}

/** Takes a new card, which pays the patient's plan from now on. Fills a screen below its header. */
export default function SelfcareChangeCreditCardDetails({ onCreditCardChangeSuccess }: SelfcareChangeCreditCardDetailsProps) {
  const { api, escalateError } = useApi();
  const { refreshUser } = useAppActions();
  const { whileSending, isSending } = useStaysWhileSending();

  async function save() {
    analytics.track(AnalyticEvents.PAYMENT.PRESSED_SAVED_CARD_DETAILS);
    try {
      await whileSending(() => saveCreditCardInfo(api));
    } catch (error) {
      escalateError(error, getErrorModalConfig(error));
      return;
    }
    refreshUser(api).catch((error: unknown) => reportError(error, 'warn')); // the card is saved all the same
    analytics.track(AnalyticEvents.PAYMENT.CREDIT_CARD_DETAILS_CHANGED);
    onCreditCardChangeSuccess();
  }

  return <NewCardForm onSave={save} isSaving={isSending} />;
}
