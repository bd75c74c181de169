import { StyleSheet, View } from 'react-native';

import type { TranslationKey } from '@/localisation/textKeys';

import { KeyboardDismissingPressable } from '../buttons/KeyboardDismissingPressable';
import { ChevronDownIcon } from '../icons/ChevronDownIcon';
import { Glyph } from '../icons/Glyph';
import { blue } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { Body } from '../typography/Body';

export interface PressableDropdownProps {
  expanded: boolean;
  onPress: () => void;
  title?: TranslationKey;
}

/** Opens and closes what stands right below it, such as `Faq`. */
export const PressableDropdown = ({ expanded, onPress, title = 'TRANSLATION.FAQS' }: PressableDropdownProps) => (
  <KeyboardDismissingPressable aria-expanded={expanded} onPress={onPress} style={[styles.row, expanded && styles.joined]}>
    <Glyph name="questionBubble" color={blue._100} />
    <Body translate={title} style={styles.title} />
    <View style={expanded && styles.upsideDown}>
      <ChevronDownIcon />
    </View>
  </KeyboardDismissingPressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacingScale.sm2,
    minHeight: 48,
    padding: SpacingScale.md,
    borderRadius: 12,
    backgroundColor: blue._5,
  },
  joined: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  title: { flex: 1 },
  upsideDown: { transform: [{ rotate: '180deg' }] },
});
