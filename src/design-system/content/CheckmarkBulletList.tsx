import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import type { TranslationKey } from '@/localisation/textKeys';

import { CheckmarkPicture } from '../icons/CheckmarkPicture';
import { blue } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { Body } from '../typography/Body';
import { Overline } from '../typography/Overline';

interface CheckmarkBulletListProps {
  bullets: readonly TranslationKey[];
  overline?: { translate: TranslationKey; style?: StyleProp<TextStyle> };
  style?: StyleProp<ViewStyle>;
}

export function CheckmarkBulletList({ bullets, overline, style }: CheckmarkBulletListProps) {
  return (
    <View style={style}>
      {overline && <Overline translate={overline.translate} color={blue._80} style={[styles.overline, overline.style]} />}
      <View role="list" style={styles.bullets}>
        {bullets.map(bullet => (
          <View key={bullet} role="listitem" style={styles.row}>
            <CheckmarkPicture style={styles.tick} />
            <Body translate={bullet} style={styles.text} />
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  overline: { marginBottom: SpacingScale.sm2 },
  bullets: { gap: SpacingScale.sm2 },
  row: { flexDirection: 'row' },
  tick: { marginTop: SpacingScale.sm, marginRight: SpacingScale.sm },
  text: { flex: 1 },
});
