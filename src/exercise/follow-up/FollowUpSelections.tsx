import { StyleSheet, View } from 'react-native';

import { SelectButton } from '@/design-system/choices/SelectButton';
import { SpacingScale } from '@/design-system/tokens/spacing';
import type { TranslationKey } from '@/localisation/textKeys';
import { useTranslate } from '@/localisation/useTranslate';

interface FollowUpOption<Selection extends string> {
  selection: Selection;
  label: TranslationKey;
  selected: boolean;
}

interface FollowUpSelectionsProps<Selection extends string> {
  question: TranslationKey;
  options: readonly FollowUpOption<Selection>[];
  selected?: FollowUpOption<Selection>;
  onSelected: (option: FollowUpOption<Selection>) => void;
}

/** One answer out of a few, each on a line of its own. */
export const FollowUpSelections = <Selection extends string>({
  question,
  options,
  selected,
  onSelected,
}: FollowUpSelectionsProps<Selection>) => (
  <View role="radiogroup" aria-label={useTranslate()(question)} style={styles.column}>
    {options.map(option => (
      <SelectButton
        key={option.selection}
        role="radio"
        multiline
        translate={option.label}
        selected={option.selected}
        dirty={selected !== undefined}
        onPress={() => onSelected(option)}
        style={styles.option}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ column: { gap: SpacingScale.md }, option: { flexGrow: 1 } });
