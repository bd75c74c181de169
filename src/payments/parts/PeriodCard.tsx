import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { blue, Colors, dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodySmall } from '@/design-system/typography/BodySmall';
import { H5 } from '@/design-system/typography/H5';
import type { TranslationKey } from '@/localisation/textKeys';

interface PeriodCardProps {
  title: TranslationKey;
  subtitle: TranslationKey;
  isSelected: boolean;
  onSelect: () => void;
  pill?: ReactNode;
  /** The price. */
  children: ReactNode;
}

/** One of the ways to pay among which the patient chooses. */
export const PeriodCard = ({ title, subtitle, isSelected, onSelect, pill, children }: PeriodCardProps) => (
  <KeyboardDismissingPressable
    role="radio"
    aria-checked={isSelected}
    onPress={onSelect}
    style={[styles.card, isSelected && styles.selected]}
  >
    {pill}
    <View style={styles.row}>
      <H5 role="presentation" translate={title} />
      {children}
    </View>
    <BodySmall translate={subtitle} color={dark_blue._70} />
  </KeyboardDismissingPressable>
);

const styles = StyleSheet.create({
  card: {
    gap: SpacingScale.xsm,
    padding: SpacingScale.md,
    borderRadius: 12,
    borderWidth: 2,
    borderColor: dark_blue._20,
    backgroundColor: Colors.white,
  },
  selected: { borderColor: blue._100, backgroundColor: blue._10 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', alignItems: 'center', columnGap: SpacingScale.md },
});
