import type { UseQueryResult } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Coupon } from '@/core/payments/coupon';
import { getDiscountedPrice, inKronor } from '@/core/payments/money';
import type { PricePackage } from '@/core/payments/prices';
import type { PromotionCode } from '@/core/payments/promotionCode';
import { useAppConfig } from '@/core/root/contexts';
import { getSubscriptionExpiryDateFromTimestamp } from '@/core/subscriptions/dates';
import { Divider } from '@/design-system/layout/Divider';
import { LoadFailed } from '@/design-system/layout/LoadFailed';
import { AmountToPay } from '@/design-system/payments/AmountToPay';
import { blue, dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { BodySmall } from '@/design-system/typography/BodySmall';

import type { InvoiceToShow } from '../useGetUpcomingStripeInvoice';
import { InlinePromoCode } from './InlinePromoCode';

interface KvPremiumPaymentSummaryProps {
  pricePackage: Omit<PricePackage, 'currency'>;
  /** Whether a code can be typed here: not for yearly packages, nor for an invoice that exists already. */
  takesCode: boolean;
  /** The code that counts for this payment, wherever it was typed. */
  promo?: PromotionCode;
  /** What a subscriber pays for a change of plan. Undefined for a first plan. */
  invoice?: Pick<UseQueryResult<InvoiceToShow | null>, 'data' | 'isError' | 'isFetching'> & { refetch(): Promise<unknown> };
}

/** What a coupon takes off. */
function Discount({ coupon: { amount_off, percent_off } }: { coupon: Coupon }) {
  if (amount_off !== null) {
    return <BodyBold translate="TRANSLATION.PAYMENT.AMOUNT_WITH_CURRENCY" translateParams={{ amount: inKronor(amount_off) }} />;
  }
  return percent_off === null ? null : <BodyBold>{`${percent_off}%`}</BodyBold>;
}

const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

/** What is bought, when it renews, and what it costs now. */
export function KvPremiumPaymentSummary({ pricePackage, takesCode, promo, invoice }: KvPremiumPaymentSummaryProps) {
  const { market } = useAppConfig();
  const { interval, intervalCount, price } = pricePackage;
  const isUnknown = invoice?.isError && !invoice.isFetching;
  const renewal = isUnknown ? undefined : invoice?.data?.lines.data.at(-1)?.period.end;
  const firstPrice = promo ? getDiscountedPrice(price, promo.coupon) : price;
  const amount = invoice ? invoice.data?.total : firstPrice;
  const months = interval === 'year' ? null : promo?.coupon.duration_in_months; // the whole year is paid now

  return (
    <View style={styles.summary}>
      <BodyBold translate="TRANSLATION.GUIDED_CARE.PAYMENT.PRODUCT_NAME" translateParams={{ month: intervalCount }} />
      <BodySmall translate="TRANSLATION.SELFCARE.CHECKOUT.PAYMENT_DESCRIPTION" translateParams={{ interval }} color={dark_blue._70} />
      {renewal !== undefined && (
        <BodySmall
          translate="TRANSLATION.GUIDED_CARE.PAYMENT.RENEWAL_TIME"
          translateParams={{ renewalDate: getSubscriptionExpiryDateFromTimestamp(renewal, market) }}
          color={dark_blue._70}
        />
      )}
      {isUnknown ? (
        <LoadFailed onRetry={invoice.refetch} />
      ) : (
        <AmountToPay amount={invoice?.isFetching ? undefined : amount} testID="amountToPay" />
      )}
      {promo && (
        <View>
          <Row>
            <Body translate="TRANSLATION.SELFCARE.PROMO.DISCOUNT" />
            <Discount coupon={promo.coupon} />
          </Row>
          <BodySmall translate="TRANSLATION.SELFCARE.PROMO.PROMO_USED" translateParams={{ promoCode: promo.code }} color={dark_blue._70} />
          {months && (
            <BodySmall
              translate="TRANSLATION.SELFCARE.PROMO.APPLIES_IN_MONTHS"
              translateParams={{ promoCodeDurationInMonths: String(months) }}
              color={dark_blue._70}
            />
          )}
        </View>
      )}
      {takesCode && <Divider style={styles.line} />}
      {takesCode && <InlinePromoCode />}
    </View>
  );
}

const styles = StyleSheet.create({
  summary: {
    gap: SpacingScale.sm,
    padding: SpacingScale.md,
    borderRadius: 12,
    backgroundColor: blue._5,
    borderWidth: 1,
    borderColor: blue._15,
  },
  line: { marginHorizontal: 0, marginVertical: SpacingScale.xsm, backgroundColor: blue._20 },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: SpacingScale.md },
});
