import { useRef, useState } from 'react';
import { Animated, StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { isSecondTap } from '@/design-system/buttons/secondTap';
import { Glyph } from '@/design-system/icons/Glyph';
import { blue, Colors } from '@/design-system/tokens/colors';
import { Shadows } from '@/design-system/tokens/shadows';
import { useTranslate } from '@/localisation/useTranslate';
import { useHeldScroll } from '@/platform/heldScroll';

interface VASKnobProps {
  /** Where the first and the last line lie: the ends of the knob's way. */
  minY: number;
  maxY: number;
  /** Where the knob starts; afterwards only the patient moves it. */
  selected?: number;
  onMove: (value: number) => void;
  testID?: string;
}

const valueAt = (fraction: number) => 100 - Math.round(fraction * 100);
const clamp = (number: number) => Math.min(1, Math.max(0, number));
/** A touch that moves no further than this is a tap, since painful hands tremble. Browsers, too, begin to scroll only beyond it. */
const slop = 15;
const keys: Record<string, number> = { ArrowUp: 1, ArrowRight: 1, ArrowDown: -1, ArrowLeft: -1 };

/** Follows a dragging finger, and jumps to where the patient taps. Screen readers and keyboards move it point by point. */
export function VASKnob({ minY, maxY, selected, onMove, testID }: VASKnobProps) {
  const translate = useTranslate();
  /** The knob's position from 0 at the top to 1 at the bottom. It stays valid when the window changes its size. */
  const fraction = useRef(selected === undefined ? 0.5 : (100 - selected) / 100);
  const [position] = useState(() => new Animated.Value(selected === undefined ? 0.5 : (100 - selected) / 100));
  const touch = useRef({ y: 0, fraction: 0, isTap: true });
  const knob = useRef<View>(null);
  const [isHeld, setHeld] = useState(false);
  useHeldScroll(knob, isHeld);

  function moveTo(next: number) {
    fraction.current = clamp(next);
    position.setValue(fraction.current);
    onMove(valueAt(fraction.current));
  }
  function grab({ nativeEvent }: GestureResponderEvent) {
    touch.current = { y: nativeEvent.pageY, fraction: fraction.current, isTap: true };
  }
  /** How far the finger has moved, as a fraction of the ruler. */
  function follow({ nativeEvent }: GestureResponderEvent) {
    const way = nativeEvent.pageY - touch.current.y;
    if (Math.abs(way) > slop) touch.current.isTap = false;
    return way / (maxY - minY);
  }
  function drag(event: GestureResponderEvent) {
    const way = follow(event);
    if (!touch.current.isTap) moveTo(touch.current.fraction + way);
  }
  /** `top` is the upper edge of the touched view, measured from the first line. */
  function release(event: GestureResponderEvent, top: number) {
    follow(event); // browsers may not report any movement before
    if (touch.current.isTap && !isSecondTap(event, touch)) moveTo((top + event.nativeEvent.locationY) / (maxY - minY));
  }
  const step = (points: number) => moveTo((100 - valueAt(fraction.current) - points) / 100);

  const fromKeys = {
    onKeyDown(event: { key: string; preventDefault: () => void }) {
      const points = keys[event.key];
      if (points === undefined) return;
      event.preventDefault();
      step(points);
    },
  };

  return (
    <>
      {/* The patient can also scroll the page from here. That is no tap. */}
      <View
        onStartShouldSetResponder={() => true}
        onResponderGrant={grab}
        onResponderMove={follow}
        onResponderRelease={event => release(event, -minY)}
        style={[styles.way, styles.ruler]}
      />
      <Animated.View
        style={[
          styles.way,
          styles.moving,
          { top: minY, transform: [{ translateY: position.interpolate({ inputRange: [0, 1], outputRange: [0, maxY - minY] }) }] },
        ]}
      >
        <View
          {...fromKeys}
          ref={knob}
          testID={testID}
          accessible
          tabIndex={0}
          accessibilityRole="adjustable" // a slider: VoiceOver lets a swipe change only this role
          aria-label={translate('TRANSLATION.FOLLOWUP_HEALTH_PAGE.VAS.YOUR_HEALTH')}
          aria-valuemin={0}
          aria-valuemax={100}
          aria-valuenow={selected ?? 50}
          accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
          onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1)}
          onStartShouldSetResponder={() => true}
          onResponderGrant={event => {
            grab(event);
            setHeld(true);
            return true; // keeps the touch
          }}
          onResponderMove={drag}
          onResponderRelease={event => {
            setHeld(false);
            release(event, fraction.current * (maxY - minY) - size / 2);
          }}
          onResponderTerminate={() => setHeld(false)}
          onResponderTerminationRequest={() => false} // the page would scroll instead
          style={styles.touchArea}
        >
          <View style={styles.knob}>
            <View style={styles.up}>
              <Glyph name="chevronDown" size={14} color={Colors.white} solid />
            </View>
            <Glyph name="chevronDown" size={14} color={Colors.white} solid />
          </View>
        </View>
      </Animated.View>
    </>
  );
}

const size = 60;

const styles = StyleSheet.create({
  way: { position: 'absolute', left: '50%', width: size, marginLeft: -size / 2 },
  ruler: { top: 0, bottom: 0, cursor: 'pointer' },
  moving: { marginTop: -size / 2 },
  touchArea: {
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    // Browsers would scroll the page or select its words.
    touchAction: 'none',
    userSelect: 'none',
    cursor: 'pointer',
  },
  knob: {
    pointerEvents: 'none', // a touch is measured from the area around it
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: blue._100,
    ...Shadows.toggleButton,
  },
  up: { transform: [{ rotate: '180deg' }] },
});
