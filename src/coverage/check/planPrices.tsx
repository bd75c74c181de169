import { StyleSheet, View } from 'react-native';

import { Divider } from '@/design-system/layout/Divider';
import { OfferBadge } from '@/design-system/payments/OfferBadge';
import { blue, Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { H3 } from '@/design-system/typography/H3';
import type { TranslationKey } from '@/localisation/textKeys';
import { useTranslate } from '@/localisation/useTranslate';

interface PriceRowProps {
  label: TranslationKey;
  amount: string;
  /** What the patient saves. */
  isGift?: boolean;
}

const PriceRow = ({ label, amount, isGift = false }: PriceRowProps) => (
  <View style={styles.row}>
    <Body translate={label} style={styles.label} />
    <BodyBold color={isGift ? Colors.strongBlue : undefined} style={styles.amount}>
      {amount}
    </BodyBold>
  </View>
);

/** Nothing today, half of the price for the first month. */
export function TrialPrice() {
  const translate = useTranslate();
  return (
    <>
      <OfferBadge translate="TRANSLATION.PAYMENT.TRIAL_PAYMENT.START_FREE_TRIAL" />
      <H3
        aria-level={2}
        translate="TRANSLATION.PAYMENT.TRIAL_PAYMENT.OFF_ON_FIRST_MONTH"
        color={Colors.strongBlue}
        style={styles.centred}
      />
      <Body translate="TRANSLATION.PAYMENT.TRIAL_PAYMENT.NO_COMMITMENT" style={styles.centred} />
      <PriceRow
        label="TRANSLATION.PAYMENT.TRIAL_PAYMENT.PROMO_CODE_APPLIED"
        amount={translate('TRANSLATION.PAYMENT.TRIAL_PAYMENT.PROMO_CODE')}
        isGift
      />
      <PriceRow label="TRANSLATION.PAYMENT.PAYMENT_DETAILS_SCREEN.YOU_PAY_TODAY" amount="$0.00" isGift />
      <Divider style={styles.line} />
      <PriceRow label="TRANSLATION.PAYMENT.TRIAL_PAYMENT.FIRST_MONTH_DISCOUNT" amount="- $44.50" isGift />
      <PriceRow label="TRANSLATION.PAYMENT.TRIAL_PAYMENT.AFTER_7_DAYS" amount="$44.50" />
      <Body translate="TRANSLATION.PAYMENT.TRIAL_PAYMENT.THEN_AFTER_THAT" />
    </>
  );
}

export function MonthlyPrice() {
  const translate = useTranslate();
  return (
    <>
      <Body translate="TRANSLATION.PAYMENT.TRIAL_PAYMENT.NO_COMMITMENT" style={styles.centred} />
      <PriceRow
        label="TRANSLATION.PAYMENT.NON_TRIAL_PAYMENT.COST"
        amount={translate('TRANSLATION.PAYMENT.NON_TRIAL_PAYMENT.PER_MONTH', { cost: '$89.00' })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SpacingScale.md },
  label: { flexShrink: 1 },
  amount: { marginLeft: 'auto' },
  line: { marginHorizontal: 0, marginVertical: SpacingScale.xsm, backgroundColor: blue._20 },
});
