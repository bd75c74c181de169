import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { SpacingScale } from '../tokens/spacing';
import { CreditCardIcon } from './CreditCardIcon';

const brands = ['visa', 'mastercard', 'amex', 'discover', 'dinersclub', 'jcb'];

/** Shows which cards are taken. */
export const AcceptedCards = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.row, style]}>
    {brands.map(brand => (
      <CreditCardIcon key={brand} provider={brand} />
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: SpacingScale.xsm } });
