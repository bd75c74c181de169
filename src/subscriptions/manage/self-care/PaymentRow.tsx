import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SpacingScale } from '@/design-system/tokens/spacing';

/** A kind of payment and its amount. Large texts stand below each other. */
export const PaymentRow = ({ label, amount }: { label: ReactNode; amount: ReactNode }) => (
  <View style={styles.row}>
    {label}
    {amount}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: SpacingScale.md },
});
