import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useEffectEvent, useRef } from 'react';
import { LayoutAnimation, StyleSheet } from 'react-native';

import type { TranslationKey } from '@/localisation/textKeys';

import { LiveMessage } from '../content/LiveMessage';
import { CheckmarkBadge } from '../icons/CheckmarkBadge';
import { SpacingScale } from '../tokens/spacing';
import { H2 } from '../typography/H2';

interface CompleteAnimationProps {
  message: TranslationKey;
  /** Milliseconds until `onAnimationComplete`; leaving the screen earlier cancels it. */
  animationLength: number;
  onAnimationComplete: (completed: true) => void;
}

/** Says that something is done, and after a while leads on. */
export function CompleteAnimation({ message, animationLength, onAnimationComplete }: CompleteAnimationProps) {
  const isFocused = useIsFocused();
  const told = useRef(false);
  const complete = useEffectEvent(() => {
    if (!told.current) onAnimationComplete(true);
    told.current = true;
  });

  useEffect(() => LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut), []);

  useEffect(() => {
    if (!isFocused) return;
    const timer = setTimeout(complete, animationLength);
    return () => clearTimeout(timer);
  }, [isFocused, animationLength]);

  return (
    <LiveMessage role="status" style={styles.column}>
      <StatusBar style="dark" />
      <CheckmarkBadge />
      <H2 translate={message} style={styles.message} />
    </LiveMessage>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: SpacingScale.md, padding: SpacingScale.lg },
  message: { textAlign: 'center' },
});
