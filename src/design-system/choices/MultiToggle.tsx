import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import type { TranslationKey } from '@/localisation/textKeys';

import { KeyboardDismissingPressable } from '../buttons/KeyboardDismissingPressable';
import { blue, Colors, dark_blue } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { Overline } from '../typography/Overline';

interface MultiToggleProps {
  'aria-label': string;
  options: readonly { id: string | number; label: TranslationKey }[];
  selectedOptionIndex: number;
  onPressOption: (index: number) => void;
}

const run = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, useNativeDriver: false });

/** A few views to switch between; a pill slides to the chosen one. */
export function MultiToggle({ 'aria-label': label, options, selectedOptionIndex, onPressOption }: MultiToggleProps) {
  const [position] = useState(() => new Animated.Value(0));
  const [pulse] = useState(() => new Animated.Value(0));
  const shownBefore = useRef(false);

  useEffect(() => {
    const slide = run(position, selectedOptionIndex, 200);
    const beat = Animated.sequence([run(pulse, 1, 100), run(pulse, 0, 100)]);
    const movement = shownBefore.current ? Animated.parallel([slide, beat]) : slide;
    shownBefore.current = true;
    movement.start();
  }, [position, pulse, selectedOptionIndex]);

  const share = 100 / options.length;
  const last = Math.max(1, options.length - 1);
  const left = position.interpolate({ inputRange: [0, last], outputRange: ['0%', `${last * share}%`] });
  const swelling = [
    { scaleX: pulse.interpolate({ inputRange: [0, 1], outputRange: [1, 1.02] }) },
    { scaleY: pulse.interpolate({ inputRange: [0, 1], outputRange: [1, 1.1] }) },
  ];

  return (
    <View role="radiogroup" aria-label={label}>
      <Animated.View style={[styles.ground, { transform: swelling }]} />
      <View style={styles.slideway}>
        <View>
          <Animated.View style={[styles.pill, { width: `${share}%`, left }]} />
        </View>
      </View>
      <View style={styles.options}>
        {options.map(({ id, label: option }, index) => {
          const selected = index === selectedOptionIndex;
          return (
            <KeyboardDismissingPressable
              key={id}
              role="radio"
              aria-checked={selected}
              onPress={() => onPressOption(index)}
              style={({ pressed }) => [styles.option, pressed && styles.pressed]}
            >
              <Overline translate={option} color={selected ? blue._100 : dark_blue._50} style={styles.label} />
            </KeyboardDismissingPressable>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, backgroundColor: blue._10, borderRadius: 25 },
  slideway: { ...StyleSheet.absoluteFill, paddingHorizontal: SpacingScale.sm },
  pill: {
    height: 41,
    marginTop: 5,
    marginBottom: 6,
    borderRadius: 25,
    backgroundColor: Colors.white,
    boxShadow: `0px 10px 30px ${dark_blue._50}66`,
  },
  options: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: SpacingScale.sm },
  option: { flex: 1, padding: SpacingScale.md, alignItems: 'center' },
  pressed: { opacity: 0.2 },
  label: { textAlign: 'center' },
});
