import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Overline } from '@/design-system/typography/Overline';

/** What belongs together on a developers' page, on a card. */
export const DebugSection = ({ title, children }: { title?: string; children: ReactNode }) => (
  <View style={styles.card}>
    {title && <Overline role="heading">{title}</Overline>}
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { gap: SpacingScale.sm, padding: SpacingScale.md, marginBottom: SpacingScale.md, borderRadius: 12, backgroundColor: Colors.white },
});
