import { StyleSheet, View } from 'react-native';

import { useFailedPayment } from '@/core/subscriptions/useFailedPayment';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { FormattedText } from '@/design-system/content/FormattedText';
import { AlertBox } from '@/design-system/forms/AlertBox';
import { AmountToPay } from '@/design-system/payments/AmountToPay';
import { FailedPaymentLink, failedPaymentText } from '@/design-system/payments/FailedPaymentLink';

const { HANDLE_CARD_ACTION_PRESSED, CONFIRM_PAYMENT_PRESSED } = AnalyticEvents.PAYMENT;

/** A payment of the self-care subscription failed: the shortest way to put it right. */
export default function PaymentFailedAlert() {
  const { isLoading, isRepairing, invoiceAddress, repair } = useFailedPayment();
  if (isLoading) return null;

  function wayOut() {
    if (!repair) return <FailedPaymentLink invoiceAddress={invoiceAddress} />;

    const onLinkPress = () => {
      analytics.track(repair.needs === 'bank' ? HANDLE_CARD_ACTION_PRESSED : CONFIRM_PAYMENT_PRESSED);
      void repair.pay();
    };
    if (repair.needs === 'bank')
      return <FormattedText {...failedPaymentText} translate="TRANSLATION.PAYMENT.REQUIRES_ACTION" onLinkPress={onLinkPress} />;
    const { last4 } = repair;
    return (
      <FormattedText
        {...failedPaymentText}
        translate="TRANSLATION.PAYMENT.CONFIRM_PAYMENT"
        translateParams={{ last4, showLast4: last4 ? 'yes' : 'no' }}
        onLinkPress={onLinkPress}
      />
    );
  }

  return (
    <AlertBox>
      <View aria-busy={isRepairing} style={isRepairing && styles.busy}>
        {repair && <AmountToPay amount={repair.amount} />}
        {wayOut()}
      </View>
    </AlertBox>
  );
}

const styles = StyleSheet.create({ busy: { opacity: 0.4 } });
