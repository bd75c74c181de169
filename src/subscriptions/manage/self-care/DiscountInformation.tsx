import { StyleSheet, View } from 'react-native';

import type { Coupon } from '@/core/payments/coupon';
import { getDiscountedPrice, inKronor, priceMinorToMajorUnit } from '@/core/payments/money';
import { TagIcon } from '@/design-system/icons/TagIcon';
import { green } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { formatPrice } from '@/localisation/formatPrice';

import { PaymentRow } from './PaymentRow';

/** For how many months a coupon lowers the price, and to what or by how much. */
export function DiscountInformation({ price, coupon }: { price: number; coupon: Coupon }) {
  const month = coupon.duration_in_months ?? 0;
  const discounted = getDiscountedPrice(price, coupon);

  if (coupon.amount_off) {
    return (
      <View style={styles.line}>
        <TagIcon />
        <Body
          translate="TRANSLATION.SUBSCRIPTION_DETAILS.DISCOUNT.AMOUNT_OFF"
          translateParams={{ amount: inKronor(discounted), month }}
          style={styles.text}
        />
      </View>
    );
  }
  return (
    <>
      <View style={styles.line}>
        <TagIcon />
        <Body
          translate="TRANSLATION.SUBSCRIPTION_DETAILS.DISCOUNT.PRECENTAGE_OFF"
          translateParams={{ percentageOff: coupon.percent_off ?? 0, month }}
          style={styles.text}
        />
      </View>
      <PaymentRow
        label={<Body translate="TRANSLATION.SUBSCRIPTION_DETAILS.DISCOUNT.PRECENTAGE_OFF_DISCOUNT" />}
        amount={
          <BodyBold
            translate="TRANSLATION.SUBSCRIPTION_DETAILS.DISCOUNT.PRECENTAGE_OFF_AMOUNT"
            translateParams={{ amount: formatPrice(priceMinorToMajorUnit(price - discounted).toFixed(2)) }}
          />
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacingScale.sm,
    padding: SpacingScale.sm2,
    borderRadius: 8,
    backgroundColor: green._20,
  },
  text: { flex: 1 },
});
