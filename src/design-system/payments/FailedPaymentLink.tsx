import { getAppContactSupportUrl } from '@/core/config/marketRules';
import { useAppConfig } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';

import { FormattedText } from '../content/FormattedText';
import { openUrl } from '../links/linking';
import { dark_blue } from '../tokens/colors';
import { TypographyType } from '../typography/TypographyStyles';

const { PAYMENT_METHOD_MISSING_PRESSED, PAYMENT_FAILURE_CONTACT_SUPPORT_PRESSED } = AnalyticEvents.PAYMENT;

/** Links are underlined: on the blue of a box the usual link colour is hard to read. */
export const failedPaymentText = {
  variant: TypographyType.BODYBOLD,
  color: dark_blue._90,
  linkColor: dark_blue._90,
  linkStyle: { textDecorationLine: 'underline' },
} as const;

/** For a failed payment that cannot be made in the app: leads to the invoice's own page or, without one, to the support. */
export function FailedPaymentLink({ invoiceAddress }: { invoiceAddress?: string | null }) {
  const supportUrl = getAppContactSupportUrl(useAppConfig());
  const { escalateError } = useApi();

  function openPage(address: string, event: string) {
    analytics.track(event);
    openUrl(address).catch(escalateError);
  }

  if (invoiceAddress) {
    return (
      <FormattedText
        {...failedPaymentText}
        translate="TRANSLATION.PAYMENT.SHOW_INVOICE"
        translateParams={{ hostedInvoiceUrl: invoiceAddress }}
        onLinkPress={() => openPage(invoiceAddress, PAYMENT_METHOD_MISSING_PRESSED)}
      />
    );
  }

  return (
    <FormattedText
      {...failedPaymentText}
      translate="TRANSLATION.PAYMENT.FAILED"
      translateParams={{ supportUrl }}
      onLinkPress={() => openPage(supportUrl, PAYMENT_FAILURE_CONTACT_SUPPORT_PRESSED)}
    />
  );
}
