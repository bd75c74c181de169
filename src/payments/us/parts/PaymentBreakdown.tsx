import { StyleSheet, View } from 'react-native';

import { TagIcon } from '@/design-system/icons/TagIcon';
import { Card } from '@/design-system/layout/Card';
import { Divider } from '@/design-system/layout/Divider';
import { blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { BodySmall } from '@/design-system/typography/BodySmall';
import { formatDollars } from '@/localisation/formatPrice';
import type { TranslationKey } from '@/localisation/textKeys';
import { useTranslate } from '@/localisation/useTranslate';

interface PaymentItemRowProps {
  translateItem: TranslationKey;
  price: string;
  bold?: boolean;
  discountRow?: boolean;
}

function PaymentItemRow({ translateItem, price, bold = false, discountRow = false }: PaymentItemRowProps) {
  const Label = bold ? BodyBold : Body;
  return (
    <View style={styles.row}>
      <Label translate={translateItem} style={styles.label} />
      {discountRow ? (
        <BodyBold color={blue._100} style={styles.price}>{`-${price}`}</BodyBold>
      ) : (
        <Label style={styles.price}>{price}</Label>
      )}
    </View>
  );
}

interface PaymentBreakdownProps {
  /** Of a month. Nothing shows for a plan that costs nothing. */
  totalPrice: number;
  /** What is taken off the first month. */
  discountPrice: number;
}

/** What the patient pays, now and later, in dollars. */
export function PaymentBreakdown({ totalPrice, discountPrice }: PaymentBreakdownProps) {
  const translate = useTranslate();
  if (totalPrice === 0) return null;
  const amount = formatDollars(totalPrice);

  if (discountPrice <= 0) {
    return (
      <Card shouldHaveShadows={false} style={styles.card}>
        <BodyBold translate="TRANSLATION.PAYMENT.PAYMENT_DETAILS_SCREEN.YOUR_TREATMENT_COSTS" />
        <Body translate="TRANSLATION.PAYMENT.PAYMENT_DETAILS_SCREEN.TOTAL_CANCEL_ANYTIME" translateParams={{ amount }} />
      </Card>
    );
  }
  const later = translate('TRANSLATION.PAYMENT.PAYMENT_DETAILS_SCREEN.SUBSEQUENT_PAYMENTS', { amount });
  return (
    <Card shouldHaveShadows={false} style={styles.card}>
      <View style={styles.title}>
        <TagIcon color={blue._100} />
        <BodyBold translate="TRANSLATION.PAYMENT.PAYMENT_DETAILS_SCREEN.DISCOUNT_FOR_FIRST_MONTH" color={blue._100} style={styles.label} />
      </View>
      <PaymentItemRow translateItem="TRANSLATION.PAYMENT.PAYMENT_DETAILS_SCREEN.SUBTOTAL" price={amount} />
      <PaymentItemRow
        discountRow
        translateItem="TRANSLATION.PAYMENT.PAYMENT_DETAILS_SCREEN.SPECIAL_DISCOUNT"
        price={formatDollars(discountPrice)}
      />
      <Divider style={styles.line} />
      <PaymentItemRow
        bold
        translateItem="TRANSLATION.PAYMENT.PAYMENT_DETAILS_SCREEN.YOU_PAY_TODAY"
        price={formatDollars(Math.max(0, totalPrice - discountPrice))}
      />
      <BodySmall>{`${later}. ${translate('TRANSLATION.SELFPAY_PAYMENT.CANCEL_ANYTIME')}`}</BodySmall>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: SpacingScale.sm, padding: SpacingScale.md },
  title: { flexDirection: 'row', alignItems: 'center', gap: SpacingScale.sm },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SpacingScale.md },
  price: { marginLeft: 'auto' },
  label: { flexShrink: 1 },
  line: { marginHorizontal: 0, marginVertical: SpacingScale.xsm, backgroundColor: blue._20 },
});
