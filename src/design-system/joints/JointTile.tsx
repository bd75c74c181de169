import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { TranslationKey } from '@/localisation/textKeys';

import { KeyboardDismissingPressable } from '../buttons/KeyboardDismissingPressable';
import { blue, Colors } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { BodyBold } from '../typography/BodyBold';
import type { JointOption } from './joints';

interface JointTileProps {
  name: TranslationKey;
  icon?: JointOption['icon'];
  /** How far a treatment of the joint has come. */
  caption?: ReactNode;
  isSelected?: boolean;
  disabled?: boolean;
  onPress: () => void;
  testID?: string;
}

/** A joint to choose, with its picture. Two stand in a row. */
export function JointTile({ name, icon: Picture, caption, isSelected = false, disabled, onPress, testID }: JointTileProps) {
  return (
    <KeyboardDismissingPressable
      role="radio"
      aria-checked={isSelected}
      testID={testID}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.tile, pressed && styles.pressed, isSelected && styles.selected]}
    >
      <View style={[styles.row, !Picture && styles.centred]}>
        <BodyBold translate={name} color={blue._100} style={[styles.name, !Picture && styles.middle]} />
        {Picture && (
          <View style={styles.circle}>
            <Picture width={42} height={42} />
          </View>
        )}
      </View>
      {caption}
    </KeyboardDismissingPressable>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: '48%',
    minHeight: 65,
    justifyContent: 'center',
    padding: SpacingScale.sm,
    borderWidth: 1.5,
    borderColor: blue._15,
    borderRadius: 12,
    backgroundColor: blue._5,
  },
  pressed: { backgroundColor: blue._10 },
  selected: { borderColor: blue._100, backgroundColor: blue._15 },
  // In large type the picture moves below the name, instead of breaking it.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  centred: { justifyContent: 'center' },
  name: { flexShrink: 1 },
  middle: { textAlign: 'center' },
  circle: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
});
