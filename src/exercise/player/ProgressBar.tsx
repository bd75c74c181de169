import { useRef, useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { blue, Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Caption } from '@/design-system/typography/Caption';
import { useTranslate } from '@/localisation/useTranslate';
import { useHeldScroll } from '@/platform/heldScroll';

interface ProgressBarProps {
  /** From 0 to 1. */
  progress: number;
  /** Seconds. */
  duration: number;
  onScrubStart?: () => void;
  /** Told a fraction of the film; beyond its ends when the finger is. */
  onScrub?: (fraction: number) => void;
  /** Called however the drag ends. */
  onScrubEnd?: () => void;
}

const twoDigits = (part: number) => String(part).padStart(2, '0');

/** The time that is left, as "-01:05". */
function remainingTime(progress: number, duration: number): string {
  const seconds = Math.trunc(duration - duration * progress);
  return `-${twoDigits(Math.trunc(seconds / 60) % 60)}:${twoDigits(seconds % 60)}`;
}

/** How far the film is; dragging along it moves the film. */
export function ProgressBar({ progress, duration, onScrubStart, onScrub, onScrubEnd }: ProgressBarProps) {
  const translate = useTranslate();
  const [width, setWidth] = useState(0);
  const leftEdge = useRef(0);
  const row = useRef<View>(null);
  const [isHeld, setHeld] = useState(false);
  useHeldScroll(row, isHeld);

  function begin({ nativeEvent }: GestureResponderEvent) {
    leftEdge.current = nativeEvent.pageX - nativeEvent.locationX;
    setHeld(true);
    onScrubStart?.();
    return true; // keeps the finger
  }
  function move({ nativeEvent }: GestureResponderEvent) {
    if (width > 0) onScrub?.((nativeEvent.pageX - leftEdge.current) / width);
  }
  function end() {
    setHeld(false);
    onScrubEnd?.();
  }

  return (
    <View
      ref={row}
      accessible
      role="progressbar"
      aria-label={translate('TRANSLATION.PLAYER.POSITION')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(progress * 100)}
      testID="videoProgressBar"
      onStartShouldSetResponder={() => true}
      onMoveShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={begin}
      onResponderMove={move}
      onResponderRelease={end}
      onResponderTerminate={end}
      style={styles.row}
    >
      <View style={styles.bar} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        <View style={styles.line}>
          <View style={[styles.fill, { transform: [{ scaleX: progress }] }]} />
        </View>
        {width > 0 && <View style={[styles.knob, { transform: [{ translateX: width * progress }] }]} />}
      </View>
      <Caption color={Colors.white} style={styles.label}>
        {remainingTime(progress, duration)}
      </Caption>
    </View>
  );
}

const knob = 20;

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', height: 20, cursor: 'pointer', userSelect: 'none' },
  // A touch is measured from the row: its parts must not take it.
  bar: { flex: 1, justifyContent: 'center', height: 20, marginRight: SpacingScale.sm, pointerEvents: 'none' },
  line: { height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: `${Colors.white}A6` },
  fill: { height: 4, backgroundColor: blue._100, transformOrigin: 'left' },
  knob: { position: 'absolute', left: -knob / 2, width: knob, height: knob, borderRadius: knob / 2, backgroundColor: Colors.white },
  label: { pointerEvents: 'none' },
});
