import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SpacingScale } from '@/design-system/tokens/spacing';

/** What stands between the header and the buttons of a call; it scrolls where it finds no room. */
export function CallContent({ children }: { children: ReactNode }) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ScrollView style={styles.area} contentContainerStyle={[styles.content, { paddingTop: top + 76, paddingBottom: bottom + 110 }]}>
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: SpacingScale.lg, paddingHorizontal: SpacingScale.lg },
});
