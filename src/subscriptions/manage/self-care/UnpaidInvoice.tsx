import { StyleSheet } from 'react-native';

import type { useFailedPayment } from '@/core/subscriptions/useFailedPayment';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';

import { TextButton } from '@/design-system/buttons/TextButton';
import { Card } from '@/design-system/layout/Card';
import { AmountToPay } from '@/design-system/payments/AmountToPay';
import { FailedPaymentLink } from '@/design-system/payments/FailedPaymentLink';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H5 } from '@/design-system/typography/H5';

const { HANDLE_CARD_ACTION_PRESSED, CONFIRM_PAYMENT_PRESSED } = AnalyticEvents.PAYMENT;

type UnpaidInvoiceProps = Pick<ReturnType<typeof useFailedPayment>, 'invoiceAddress' | 'repair'>;

/** An invoice that could not be paid without the patient: the bank wants to hear from them, or the card must be tried again. */
export function UnpaidInvoice({ invoiceAddress, repair }: UnpaidInvoiceProps) {
  function pay() {
    if (repair?.needs === 'bank') analytics.track(HANDLE_CARD_ACTION_PRESSED, { location: 'Profile' });
    else analytics.track(CONFIRM_PAYMENT_PRESSED, { location: 'profile' });
    return repair?.pay();
  }

  return (
    <Card shouldHaveShadows={false} style={styles.card}>
      <H5 translate="TRANSLATION.PROFILE.SELFCARE.UNPAID_INVOICE.TITLE" />
      {!repair && <FailedPaymentLink invoiceAddress={invoiceAddress} />}
      {repair?.needs === 'bank' && <Body translate="TRANSLATION.PROFILE.SELFCARE.UNPAID_INVOICE.VERIFY" />}
      {repair?.needs === 'card' && (
        <Body translate="TRANSLATION.PROFILE.SELFCARE.UNPAID_INVOICE.VERIFY_PAYMENT_METHOD" translateParams={{ last4: repair.last4 }} />
      )}
      {repair && (
        <>
          <AmountToPay amount={repair.amount} />
          <TextButton translate="TRANSLATION.PROFILE.SELFCARE.UNPAID_INVOICE.PAY" onPress={pay} style={styles.button} />
        </>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: SpacingScale.sm2, padding: SpacingScale.md },
  button: { alignSelf: 'center', marginTop: SpacingScale.sm },
});
