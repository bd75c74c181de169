import { StyleSheet, View } from 'react-native';

import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Overline } from '@/design-system/typography/Overline';
import type { TranslationKey } from '@/localisation/textKeys';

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
    backgroundColor: Colors.countdown,
  },
  text: { textAlign: 'center' },
});
