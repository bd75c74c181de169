import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import confetti from '@/assets/animations/confetti.json';
import { useApi } from '@/core/server/useApi';
import { useStaysWhileSending } from '@/core/useStaysWhileSending';
import { ActivityIndicator } from '@/design-system/content/ActivityIndicator';
import { useProgress } from '@/design-system/content/useProgress';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { VectorAnimation } from '@/platform/vectorAnimation';

import { InsurerSign } from './InsurerSign';

interface CelebrationPageProps {
  /** Shows the insurer's sign, if it has one. */
  insurerId?: number;
  /** Sets up at the server what is celebrated, and leads on. */
  onEnd: () => Promise<void>;
  children: ReactNode;
}

/**
 * Shows confetti for good news, and only then makes the calls that it takes. Whoever leaves earlier has started nothing. If a call
 * fails, the page closes, and the patient can try again on the one below.
 */
export function CelebrationPage({ insurerId, onEnd, children }: CelebrationPageProps) {
  const { escalateError } = useApi();
  const popOwnRoute = usePopOwnRoute();
  const { whileSending, isSending } = useStaysWhileSending();

  async function finish() {
    try {
      await whileSending(onEnd);
    } catch (error) {
      escalateError(error);
      popOwnRoute();
    }
  }
  const progress = useProgress({ duration: 4000, onEnd: () => void finish() });

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <VectorAnimation source={confetti} progress={progress} style={styles.confetti} />
      <View style={styles.sign}>{insurerId !== undefined && <InsurerSign insurerId={insurerId} />}</View>
      {children}
      {isSending && <ActivityIndicator size="medium" />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: {
    alignItems: 'center',
    gap: SpacingScale.md,
    paddingTop: 100,
    paddingHorizontal: SpacingScale.lg,
    paddingBottom: SpacingScale.lg,
  },
  confetti: { width: 390, height: 300 },
  // Stands in the lower edge of the confetti.
  sign: { height: 31, marginTop: -35 - SpacingScale.md },
});
