import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';

import { clientConfirmPayment, clientHandleCardAction } from '@/core/payments/cardSteps';
import type { SavedCard } from '@/core/payments/customer';
import type { OpenInvoice } from '@/core/payments/invoices';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { TextButton } from '@/design-system/buttons/TextButton';
import type { Action } from '@/design-system/buttons/usePressGuard';
import { Card } from '@/design-system/layout/Card';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H5 } from '@/design-system/typography/H5';

const { HANDLE_CARD_ACTION_PRESSED, CONFIRM_PAYMENT_PRESSED } = AnalyticEvents.PAYMENT;

interface UnpaidInvoiceProps {
  invoice: OpenInvoice;
  savedCard?: SavedCard | null;
  /** Makes the payment and looks what became of it. */
  onPay: (payment: () => Promise<unknown>) => Promise<unknown>;
}

/** An invoice that could not be paid without the patient: the bank wants to hear from them, or the card must be tried again. */
export function UnpaidInvoice({ invoice, savedCard, onPay }: UnpaidInvoiceProps) {
  const { client_secret: secret, status } = invoice.payment_intent;

  if (status === 'requires_action') {
    const verify = () => {
      analytics.track(HANDLE_CARD_ACTION_PRESSED, { location: 'Profile' });
      return onPay(() => clientHandleCardAction(secret));
    };
    return (
      <InvoiceCard onPress={verify}>
        <Body translate="TRANSLATION.PROFILE.SELFCARE.UNPAID_INVOICE.VERIFY" />
      </InvoiceCard>
    );
  }

  if (!savedCard) return null;
  const { id, card } = savedCard;
  const payWithSavedCard = () => {
    analytics.track(CONFIRM_PAYMENT_PRESSED, { location: 'profile' });
    return onPay(() => clientConfirmPayment(secret, id));
  };
  return (
    <InvoiceCard onPress={payWithSavedCard}>
      <Body translate="TRANSLATION.PROFILE.SELFCARE.UNPAID_INVOICE.VERIFY_PAYMENT_METHOD" translateParams={{ last4: card.last4 }} />
    </InvoiceCard>
  );
}

const InvoiceCard = ({ children, onPress }: PropsWithChildren<{ onPress: Action }>) => (
  <Card shouldHaveShadows={false} style={styles.card}>
    <H5 translate="TRANSLATION.PROFILE.SELFCARE.UNPAID_INVOICE.TITLE" />
    {children}
    <TextButton translate="TRANSLATION.PROFILE.SELFCARE.UNPAID_INVOICE.PAY" onPress={onPress} style={styles.button} />
  </Card>
);

const styles = StyleSheet.create({
  card: { gap: SpacingScale.sm2, padding: SpacingScale.md },
  button: { alignSelf: 'center', marginTop: SpacingScale.sm },
});
