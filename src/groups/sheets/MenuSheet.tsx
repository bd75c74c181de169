import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { SpacingScale } from '@/design-system/tokens/spacing';
import type { TranslationKey } from '@/localisation/textKeys';

interface MenuSheetProps {
  /** What screen readers call it. */
  label: TranslationKey;
  onClose: () => void;
  /** The `SheetButton`s. */
  children: ReactNode;
}

/** A few things to choose from, over the lower edge of the screen. */
export const MenuSheet = ({ label, onClose, children }: MenuSheetProps) => (
  <BottomSheet label={label} onClose={onClose}>
    <SafeAreaView edges={['bottom']} style={styles.rows}>
      {children}
    </SafeAreaView>
  </BottomSheet>
);

const styles = StyleSheet.create({ rows: { paddingHorizontal: SpacingScale.lg, paddingBottom: SpacingScale.md } });
