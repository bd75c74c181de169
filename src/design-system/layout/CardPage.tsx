import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { blue } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { readingColumn } from '../tokens/widths';
import { Card } from './Card';
import { KeyboardAwareScrollView } from './KeyboardAwareScrollView';
import { useScreenPadding } from './useScreenPadding';

/** A page of a flow: one question or message on a card, and the way on at the foot of the page. */
export function CardPage({ children, button }: { children: ReactNode; button?: ReactNode }) {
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
