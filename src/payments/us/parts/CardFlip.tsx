import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useNativeDriver } from '@/design-system/content/animationDriver';

interface CardFlipProps {
  front: ReactNode;
  back: ReactNode;
  isTurned: boolean;
  /** Called when the back is in view. */
  onTurned: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A card that turns over. It is as high as its taller side. */
export function CardFlip({ front, back, isTurned, onTurned, style }: CardFlipProps) {
  const [turn] = useState(() => new Animated.Value(isTurned ? 1 : 0));
  const tell = useEffectEvent(onTurned);
  useEffect(() => {
    if (!isTurned) return;
    const turning = Animated.timing(turn, { toValue: 1, duration: 500, useNativeDriver });
    turning.start(({ finished }) => finished && tell());
    return () => turning.stop();
  }, [isTurned, turn]);

  // One side replaces the other while the card is seen from its edge.
  const sideOf = (opacity: number[], angles: string[]) => ({
    opacity: turn.interpolate({ inputRange: [0, 0.5, 0.51, 1], outputRange: opacity }),
    transform: [{ perspective: 800 }, { rotateY: turn.interpolate({ inputRange: [0, 1], outputRange: angles }) }],
  });
  return (
    <View style={[styles.card, style]}>
      <Animated.View aria-hidden={isTurned} style={[styles.side, isTurned && styles.untouchable, sideOf([1, 1, 0, 0], ['0deg', '180deg'])]}>
        {front}
      </Animated.View>
      <Animated.View
        aria-hidden={!isTurned}
        style={[styles.side, styles.back, styles.untouchable, sideOf([0, 0, 1, 1], ['180deg', '360deg'])]}
      >
        {back}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row' },
  side: { width: '100%' },
  back: { marginLeft: '-100%' },
  untouchable: { pointerEvents: 'none' },
});
