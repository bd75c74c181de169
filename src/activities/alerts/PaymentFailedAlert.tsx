import { StyleSheet, View } from 'react-native';

import { getAppContactSupportUrl } from '@/core/config/marketRules';
import { useAppConfig } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { FormattedText } from '@/design-system/content/FormattedText';
import { AlertBox } from '@/design-system/forms/AlertBox';
import { openUrl } from '@/design-system/links/linking';
import { dark_blue } from '@/design-system/tokens/colors';
import { TypographyType } from '@/design-system/typography/TypographyStyles';
import { useFailedPayment } from '@/core/payments/useFailedPayment';

const { HANDLE_CARD_ACTION_PRESSED, CONFIRM_PAYMENT_PRESSED, PAYMENT_METHOD_MISSING_PRESSED, PAYMENT_FAILURE_CONTACT_SUPPORT_PRESSED } =
  AnalyticEvents.PAYMENT;

const isWebAddress = (address: string | null | undefined): address is string => /^https?:\/\//i.test(address ?? '');
/** Links are underlined: on the box's blue the usual link colour is hard to read. */
const text = {
  variant: TypographyType.BODYBOLD,
  color: dark_blue._90,
  linkColor: dark_blue._90,
  linkStyle: { textDecorationLine: 'underline' },
} as const;

/** A payment of the self-care subscription failed: the shortest way to put it right. */
export default function PaymentFailedAlert() {
  const { isUnknown, isRepairing, failedPayment, verify, payWithSavedCard } = useFailedPayment();
  const supportUrl = getAppContactSupportUrl(useAppConfig());
  const { escalateError } = useApi();
  if (isUnknown) return null;

  function openPage(address: string, event: string) {
    analytics.track(event);
    openUrl(address).catch(escalateError);
  }

  function wayOut() {
    if (failedPayment && !failedPayment.needsCard) {
      const onLinkPress = () => {
        analytics.track(HANDLE_CARD_ACTION_PRESSED);
        void verify(failedPayment.clientSecret);
      };
      return <FormattedText {...text} translate="TRANSLATION.PAYMENT.REQUIRES_ACTION" onLinkPress={onLinkPress} />;
    }

    if (failedPayment?.savedCard) {
      const { id, card } = failedPayment.savedCard;
      const onLinkPress = () => {
        analytics.track(CONFIRM_PAYMENT_PRESSED);
        void payWithSavedCard(failedPayment.clientSecret, id);
      };
      const translateParams = { last4: card.last4, showLast4: card.last4 ? 'yes' : 'no' };
      return (
        <FormattedText
          {...text}
          translate="TRANSLATION.PAYMENT.CONFIRM_PAYMENT"
          translateParams={translateParams}
          onLinkPress={onLinkPress}
        />
      );
    }

    const hostedInvoiceUrl = failedPayment?.invoiceAddress;
    if (hostedInvoiceUrl) {
      return (
        <FormattedText
          {...text}
          translate="TRANSLATION.PAYMENT.SHOW_INVOICE"
          translateParams={{ hostedInvoiceUrl }}
          onLinkPress={() => openPage(hostedInvoiceUrl, PAYMENT_METHOD_MISSING_PRESSED)}
        />
      );
    }

    const hasSupportPage = isWebAddress(supportUrl);
    return (
      <FormattedText
        {...text}
        translate="TRANSLATION.PAYMENT.FAILED"
        translateParams={{ supportUrl }}
        linkStyle={hasSupportPage && text.linkStyle}
        onLinkPress={hasSupportPage ? () => openPage(supportUrl, PAYMENT_FAILURE_CONTACT_SUPPORT_PRESSED) : undefined}
      />
    );
  }

  return (
    <AlertBox>
      <View aria-busy={isRepairing} style={isRepairing && styles.busy}>
        {wayOut()}
      </View>
    </AlertBox>
  );
}

const styles = StyleSheet.create({ busy: { opacity: 0.4 } });
