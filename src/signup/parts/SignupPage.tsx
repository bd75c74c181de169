import type { ReactNode, Ref } from 'react';
import { StyleSheet, type ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { KeyboardAwareScrollView } from '@/design-system/layout/KeyboardAwareScrollView';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';

/** The page of every step: one column on white. */
export function SignupPage({ ref, children }: { ref?: Ref<ScrollView>; children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <KeyboardAwareScrollView
      ref={ref}
      style={styles.page}
      contentContainerStyle={[styles.column, { paddingBottom: Math.max(bottom, SpacingScale.md) }]}
    >
      {children}
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  column: {
    ...readingColumn,
    flexGrow: 1,
    paddingHorizontal: SpacingScale.md,
    paddingTop: SpacingScale.md,
  },
});
