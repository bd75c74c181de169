import { ScrollView, StyleSheet } from 'react-native';

import { useProgress } from '@/design-system/content/useProgress';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H3 } from '@/design-system/typography/H3';

import { MatchingAnimation, matchingTakes } from '../parts/MatchingAnimation';

/** Plays while the physiotherapist is told of the call. */
export function MatchingView({ onDone }: { onDone: () => void }) {
  const progress = useProgress({ duration: matchingTakes, onEnd: onDone });
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <MatchingAnimation progress={progress} />
      <H3 aria-level={1} translate="TRANSLATION.DROPIN.MATCHING.HEADER" style={styles.text} />
      <Body translate="TRANSLATION.PT_MATCHING.MESSAGE" color={Colors.secondary} style={styles.text} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: {
    alignItems: 'center',
    gap: SpacingScale.md,
    paddingHorizontal: SpacingScale.lg,
    paddingTop: 154,
    paddingBottom: SpacingScale.xl,
  },
  text: { textAlign: 'center' },
});
