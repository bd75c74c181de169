import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { blue, Colors } from '@/design-system/tokens/colors';
import { DefaultScreenPadding } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';

/** A page below a picture that reaches up to the display's edge. */
export function ReminderPage({ picture, children }: { picture: number; children: ReactNode }) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      bounces={false}
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + DefaultScreenPadding }]}
    >
      <View style={[styles.band, { height: top }]} />
      <Image source={picture} contentFit="cover" aria-hidden style={styles.picture} />
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { ...readingColumn, flexGrow: 1 },
  band: { backgroundColor: blue._10 },
  picture: { width: '100%', aspectRatio: 1 / 0.56 },
});
