import { useEffect, useState, type ReactNode } from 'react';
import { Animated, LayoutAnimation, StyleSheet, View } from 'react-native';

import type { TranslationKey } from '@/localisation/textKeys';

import { Colors } from '../tokens/colors';
import { BaseText } from '../typography/BaseText';
import { TypographyType } from '../typography/TypographyStyles';
import { ActivityIndicator } from './ActivityIndicator';
import { useNativeDriver } from './animationDriver';

export interface LoadingMessage {
  translateMessage: TranslationKey;
  /** Milliseconds after loading began. */
  displayAfter: number;
}

interface LoadingViewProps {
  loading: boolean;
  children?: ReactNode;
  /** A list must be a constant: a new list starts its waiting times anew. */
  message?: TranslationKey | readonly LoadingMessage[];
  testID?: string;
}

const FADE = 300;

/** The messages of a list come one after another while loading lasts. */
function useWaitingMessage(loading: boolean, message: LoadingViewProps['message']) {
  const [timed, setTimed] = useState<TranslationKey>();

  useEffect(() => {
    if (!loading || typeof message !== 'object') return;
    const timers = message.map(({ translateMessage, displayAfter }) =>
      setTimeout(() => {
        LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
        setTimed(translateMessage);
      }, displayAfter),
    );
    return () => {
      timers.forEach(clearTimeout);
      setTimed(undefined);
    };
  }, [loading, message]);

  return typeof message === 'object' ? timed : message;
}

/** Shows a spinner until its content has loaded, then fades the content in. What has nothing to load shows at once. */
export function LoadingView({ loading, children, message, testID }: LoadingViewProps) {
  const [opacity] = useState(() => new Animated.Value(loading ? 0 : 1));
  const shownMessage = useWaitingMessage(loading, message);

  useEffect(() => {
    if (loading) {
      opacity.setValue(0);
      return;
    }
    const fade = Animated.timing(opacity, { toValue: 1, duration: FADE, delay: FADE, useNativeDriver });
    fade.start();
    return () => fade.stop();
  }, [loading, opacity]);

  return (
    <View style={styles.fill}>
      <Animated.View aria-hidden={loading} style={[styles.content, loading && styles.waiting, loading && unreachable, { opacity }]}>
        {children}
      </Animated.View>
      {loading && (
        <View testID={testID} style={styles.spinner}>
          <ActivityIndicator size="large" />
          <BaseText
            variant={TypographyType.H4}
            translate={shownMessage}
            color={Colors.secondary}
            aria-live="polite"
            style={styles.message}
          />
        </View>
      )}
    </View>
  );
}

/** What is not on screen takes neither presses nor, in browsers, the keyboard. */
const unreachable: object = { pointerEvents: 'none', visibility: 'hidden' };

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flex: 1, alignItems: 'stretch' },
  waiting: StyleSheet.absoluteFill,
  spinner: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  message: { minHeight: 25, marginTop: 16, marginHorizontal: 32, textAlign: 'center' },
});
