import { StyleSheet, View } from 'react-native';

import { priceMinorToMajorUnit } from '@/core/payments/money';
import { formatPrice } from '@/localisation/formatPrice';

import { ActivityIndicator } from '../content/ActivityIndicator';
import { SpacingScale } from '../tokens/spacing';
import { Body } from '../typography/Body';
import { BodyBold } from '../typography/BodyBold';

/** Says how much will be taken from the card. `amount` is in öre; a spinner shows until it is known. */
export const AmountToPay = ({ amount, testID }: { amount: number | undefined; testID?: string }) => (
  <View style={styles.row}>
    <Body translate="TRANSLATION.GUIDED_CARE.PAYMENT.TO_PAY" />
    {amount === undefined ? (
      <ActivityIndicator size="small" />
    ) : (
      <BodyBold
        testID={testID}
        translate="TRANSLATION.GUIDED_CARE.PAYMENT.TO_PAY_PRICE"
        translateParams={{ price: formatPrice(priceMinorToMajorUnit(amount).toFixed(2)) }}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', alignItems: 'center', columnGap: SpacingScale.md },
});
