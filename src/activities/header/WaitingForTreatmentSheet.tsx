import { useEffect, useState } from 'react';
import { Animated, Easing, Modal, Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CloseButton } from '@/design-system/buttons/CloseButton';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { useNativeDriver } from '@/design-system/content/animationDriver';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { BodyLong } from '@/design-system/typography/BodyLong';
import { H3 } from '@/design-system/typography/H3';

interface WaitingForTreatmentSheetProps {
  open: boolean;
  onDismiss: () => void;
  physioName: string;
}

/** Slides over the lower half of the screen and explains what the patient is waiting for. */
export function WaitingForTreatmentSheet({ open, onDismiss, physioName }: WaitingForTreatmentSheetProps) {
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const [raised] = useState(() => new Animated.Value(0));
  const sheetHeight = height / 2;

  useEffect(() => {
    if (!open) return;
    const rise = Animated.timing(raised, { toValue: 1, duration: 250, easing: Easing.out(Easing.cubic), useNativeDriver });
    rise.start();
    return () => {
      rise.stop();
      raised.setValue(0);
    };
  }, [open, raised]);

  const translateY = raised.interpolate({ inputRange: [0, 1], outputRange: [sheetHeight, 0] });
  return (
    <Modal visible={open} transparent statusBarTranslucent animationType="fade" onRequestClose={onDismiss}>
      <View style={styles.screen}>
        <Pressable aria-hidden tabIndex={-1} onPress={onDismiss} style={styles.backdrop} />
        <Animated.View
          style={[styles.sheet, { height: sheetHeight, paddingBottom: Math.max(bottom, SpacingScale.md), transform: [{ translateY }] }]}
        >
          <View style={styles.close}>
            <CloseButton onPress={onDismiss} />
          </View>
          <ScrollView contentContainerStyle={styles.words}>
            <H3 translate="TRANSLATION.WAITING_FOR_TREATMENT.INFO_TITLE" />
            <BodyLong translate="TRANSLATION.WAITING_FOR_TREATMENT.INFO" translateParams={{ name: physioName }} />
          </ScrollView>
          <CTAButton translationKey="TRANSLATION.OK" onPress={onDismiss} style={styles.button} />
        </Animated.View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: `${Colors.overlayBackground}66` },
  sheet: {
    ...readingColumn,
    padding: SpacingScale.md,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: Colors.white,
  },
  close: { alignItems: 'flex-end' },
  words: { gap: SpacingScale.sm2, paddingHorizontal: SpacingScale.sm, paddingBottom: SpacingScale.md },
  button: { flexGrow: 1, maxWidth: '100%' },
});
