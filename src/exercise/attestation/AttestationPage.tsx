import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/design-system/layout/Card';
import { KeyboardAwareScrollView } from '@/design-system/layout/KeyboardAwareScrollView';
import { useScreenPadding } from '@/design-system/layout/useScreenPadding';
import { blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';

/** A question of the attestation on its card, and the way on below it. */
export function AttestationPage({ children, button }: { children: ReactNode; button?: ReactNode }) {
  const { paddingBottom } = useScreenPadding();
  return (
    <View style={styles.page}>
      <KeyboardAwareScrollView style={styles.fill} contentContainerStyle={[styles.content, { paddingBottom }]}>
        <Card style={styles.card}>{children}</Card>
        <View style={styles.spacer} />
        {button}
      </KeyboardAwareScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: blue._5 },
  fill: { flex: 1 },
  content: { ...readingColumn, flexGrow: 1, padding: SpacingScale.md },
  card: { gap: SpacingScale.md },
  spacer: { flexGrow: 1, minHeight: SpacingScale.lg },
});
