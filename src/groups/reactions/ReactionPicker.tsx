import { Image } from 'expo-image';
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { useNativeDriver } from '@/design-system/content/animationDriver';
import { useProgress } from '@/design-system/content/useProgress';
import { blue, Colors } from '@/design-system/tokens/colors';
import { Shadows } from '@/design-system/tokens/shadows';
import { Caption } from '@/design-system/typography/Caption';

import { reactionTypes, type ReactionType } from '../post';
import type { Picker } from './picker';
import { reactions } from './reactions';
import { useGlide } from './useGlide';

const duration = 500;
const growth = 250;
const delay = 50;
const quick = 150;

interface ReactionPickerProps {
  picker: Picker;
  /** Called once the pictures have gone. */
  onClosed: () => void;
}

/** The three reactions above the button. The finger that opened them chooses: they take no touch themselves. */
export function ReactionPicker({ picker: { phase, isChoosing, chosen }, onClosed }: ReactionPickerProps) {
  const isOpen = phase === 'open';
  const [progress] = useState(() => new Animated.Value(0));
  const end = useEffectEvent(onClosed);
  useEffect(() => {
    const move = Animated.timing(progress, { toValue: isOpen ? 1 : 0, duration, easing: Easing.linear, useNativeDriver });
    move.start(({ finished }) => finished && !isOpen && end());
    return () => move.stop();
  }, [progress, isOpen]);
  const scale = useGlide(isChoosing ? 0.95 : 1, quick, useNativeDriver);

  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [10, 20] });
  return (
    <Animated.View testID="reactionPicker" aria-hidden style={[styles.place, { transform: [{ translateX }] }]}>
      {isOpen && <Animated.View style={[styles.box, { transform: [{ scale }] }]} />}
      {reactionTypes.map((type, index) => {
        const start = isOpen ? index * delay : duration - growth - index * delay;
        const size = progress.interpolate({
          inputRange: [start / duration, (start + growth) / duration],
          outputRange: [0.01, 1],
          extrapolate: 'clamp',
        });
        return (
          <Animated.View key={type} style={{ transform: [{ scale: size }] }}>
            <Choice type={type} isChosen={isOpen && chosen === type} isPassed={isChoosing && chosen !== type} />
          </Animated.View>
        );
      })}
    </Animated.View>
  );
}

interface ChoiceProps {
  type: ReactionType;
  isChosen: boolean;
  isPassed: boolean;
}

function Choice({ type, isChosen, isPassed }: ChoiceProps) {
  const scale = useGlide(isChosen ? 1.3 : isPassed ? 0.8 : 1, quick, useNativeDriver);
  return (
    <View>
      {isChosen && <Name type={type} />}
      <Animated.View style={{ transform: [{ scale }] }}>
        <Image source={reactions[type].picture} contentFit="contain" style={styles.picture} />
      </Animated.View>
    </View>
  );
}

/** Rises above the reaction on which the finger is. */
function Name({ type }: { type: ReactionType }) {
  const progress = useProgress({ duration: quick });
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [30, 0] });
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [0.5, 1] });
  return (
    <Animated.View style={[styles.nameRow, { transform: [{ translateY }, { scale }] }]}>
      <View style={styles.name}>
        <Caption translate={reactions[type].label} uppercase numberOfLines={1} color={Colors.white} />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    left: 0,
    bottom: 32,
    width: 249,
    height: 72,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 32,
    pointerEvents: 'none',
  },
  box: {
    ...StyleSheet.absoluteFill,
    ...Shadows.button,
    borderWidth: 1,
    borderColor: blue._30,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  picture: { width: 40, height: 38 },
  // Wider than the picture, so that a long name stands over its middle.
  nameRow: { position: 'absolute', bottom: 56, left: -50, right: -50, alignItems: 'center' },
  name: { paddingVertical: 2, paddingHorizontal: 8, borderRadius: 5.25, backgroundColor: blue._100 },
});
