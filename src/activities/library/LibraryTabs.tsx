import { StyleSheet, View } from 'react-native';

import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { blue, Colors, dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { BodyBold } from '@/design-system/typography/BodyBold';

export type LibraryTab = 'exercise' | 'text_lesson';

const tabs = [
  { type: 'exercise', label: 'TRANSLATION.EXERCISES', testID: 'toggleButtonExercises' },
  { type: 'text_lesson', label: 'TRANSLATION.LESSONS', testID: 'toggleButtonLessons' },
] as const;

interface LibraryTabsProps {
  selected: LibraryTab;
  onSelect: (tab: LibraryTab) => void;
}

/** Exercises or lessons. */
export const LibraryTabs = ({ selected, onSelect }: LibraryTabsProps) => (
  <View role="tablist" style={styles.row}>
    {tabs.map(({ type, label, testID }) => {
      const isSelected = type === selected;
      return (
        <KeyboardDismissingPressable
          key={type}
          role="tab"
          aria-selected={isSelected}
          testID={testID}
          onPress={() => onSelect(type)}
          style={[styles.tab, isSelected && styles.selected]}
        >
          <BodyBold translate={label} color={isSelected ? Colors.white : dark_blue._70} style={styles.label} />
        </KeyboardDismissingPressable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: {
    ...readingColumn,
    flexDirection: 'row',
    gap: SpacingScale.xsm,
    paddingHorizontal: SpacingScale.md,
    paddingBottom: SpacingScale.sm2,
  },
  tab: {
    flex: 1,
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: SpacingScale.xsm,
    borderRadius: 32,
    backgroundColor: dark_blue._10,
  },
  selected: { backgroundColor: blue._100 },
  label: { textAlign: 'center' },
});
