import { StyleSheet, View } from 'react-native';

import type { TranslationKey } from '@/localisation/textKeys';

import { Colors } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { Overline } from '../typography/Overline';

export const OfferBadge = ({ translate }: { translate: TranslationKey }) => (
  <View style={styles.badge}>
    <Overline translate={translate} color={Colors.white} style={styles.text} />
  </View>
);

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'center',
    paddingVertical: SpacingScale.xsm,
    paddingHorizontal: SpacingScale.sm2,
    borderRadius: 12,
    backgroundColor: Colors.strongBlue,
  },
  text: { textAlign: 'center' },
});
