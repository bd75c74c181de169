import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { TranslationKey } from '@/localisation/textKeys';

import { KeyboardDismissingPressable } from '../buttons/KeyboardDismissingPressable';
import { Glyph, type GlyphName } from '../icons/Glyph';
import { blue, dark_blue, red } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { Body } from '../typography/Body';

interface IconListItemProps {
  icon: GlyphName | ReactElement;
  translationKey?: TranslationKey;
  /** The words when no key is given. */
  children?: ReactNode;
  /** Something here wants attention. */
  showRedDot?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A row that leads to a page of its own. */
export function IconListItem({ icon, translationKey, children, showRedDot = false, onPress, style, testID }: IconListItemProps) {
  return (
    <KeyboardDismissingPressable testID={testID} onPress={onPress} style={({ pressed }) => [styles.row, style, pressed && styles.pressed]}>
      {typeof icon === 'string' ? <Glyph name={icon} color={blue._100} /> : icon}
      <Body translate={translationKey} style={styles.label}>
        {children}
      </Body>
      {showRedDot && <View style={styles.dot} />}
      <Glyph name="chevronRight" size={16} color={dark_blue._50} />
    </KeyboardDismissingPressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: SpacingScale.md, borderRadius: 12, backgroundColor: dark_blue._5 },
  pressed: { opacity: 0.2 },
  label: { flex: 1, marginLeft: SpacingScale.sm2 },
  dot: { width: 12, height: 12, borderRadius: 6, marginRight: SpacingScale.sm, backgroundColor: red._80 },
});
