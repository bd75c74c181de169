import { StyleSheet, View } from 'react-native';

import type { TranslationKey } from '@/localisation/textKeys';

import { Glyph } from '../icons/Glyph';
import { blue } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { BodySmallBold } from '../typography/BodySmallBold';

/** Says at the foot of a card where a press on it leads. */
export const ForwardLabel = ({ translate }: { translate: TranslationKey }) => (
  <View style={styles.row}>
    <View style={styles.arrow}>
      <Glyph name="arrowRight" size={14} color={blue._100} />
    </View>
    <BodySmallBold translate={translate} color={blue._100} style={styles.label} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacingScale.sm, marginTop: SpacingScale.sm },
  arrow: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center', backgroundColor: blue._15 },
  label: { flexShrink: 1 },
});
