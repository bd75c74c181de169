import { useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, Easing, PanResponder, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useHardwareBack } from '@/core/device/useHardwareBack';
import { TransparentModalScreenOptions } from '@/core/navigation/dialogOptions';
import { trace } from '@/core/telemetry/trace';
import type { TranslationKey } from '@/localisation/textKeys';
import { useTranslate } from '@/localisation/useTranslate';

import { BackButton } from '../buttons/BackButton';
import { CloseButton } from '../buttons/CloseButton';
import { KeyboardDismissingPressable } from '../buttons/KeyboardDismissingPressable';
import { useNativeDriver } from '../content/animationDriver';
import { useHeldFocus } from '../dialogs/useHeldFocus';
import { Colors, dark_blue } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { readingColumn } from '../tokens/widths';

interface BottomSheetProps {
  /** What screen readers call it. */
  label: TranslationKey;
  /** Called by the close button and Escape and, unless it is held, by a touch beside the sheet and a pull downwards. */
  onClose: () => void;
  /** Where more than one step lies in the sheet. */
  onBack?: () => void;
  /** A touch beside the sheet or a pull does not close it: for steps that must not end by accident. */
  isHeld?: boolean;
  /** Its share of the screen. Without one it is as high as its content, up to nearly the whole screen. */
  height?: number;
  /** Its share once the patient has pulled it up. */
  raisedHeight?: number;
  /** For a sheet without a route of its own: it dims the screen, handles the back button and returns the focus by itself. */
  isInScreen?: boolean;
  children: ReactNode;
}

const highest = 0.9;
/** A pull closes the sheet from this distance on, or at this speed. */
const far = 90;
const fast = 0.6;

const isFinal = ({ dy, vy }: { dy: number; vy: number }) => dy > far || vy > fast;

/** A pull that begins here neither scrolls the browser's page nor selects its words. */
const pulled: object = { touchAction: 'none', userSelect: 'none' };

/** Slides over the lower part of a screen. It fills a route of its own, with `sheetOptions`: dialogs and pages can lie above it. */
export function BottomSheet({
  label,
  onClose,
  onBack,
  isHeld = false,
  height,
  raisedHeight,
  isInScreen = false,
  children,
}: BottomSheetProps) {
  const { name: key } = useRoute();
  const translate = useTranslate();
  const window = useWindowDimensions();
  const sheet = useRef<View>(null);
  const [lowered] = useState(() => new Animated.Value(window.height));
  const [isRaised, setRaised] = useState(false);
  const share = isRaised ? raisedHeight : height;
  const rise = raisedHeight && height ? (raisedHeight - height) * window.height : 0;
  useHeldFocus(sheet, onClose, { givesBack: isInScreen });
  const closeByBack = useCallback(() => {
    onClose();
    return true;
  }, [onClose]);
  useHardwareBack(isInScreen ? closeByBack : undefined);

  useEffect(() => {
    trace('navigation', 'Showing bottom sheet', 'debug', { key });
    return () => trace('navigation', 'Closing bottom sheet', 'debug', { key });
  }, [key]);

  useEffect(() => {
    const entrance = Animated.timing(lowered, { toValue: 0, duration: 250, easing: Easing.out(Easing.cubic), useNativeDriver });
    entrance.start();
    return () => entrance.stop();
  }, [lowered]);

  const pull = PanResponder.create({
    onMoveShouldSetPanResponder: (_event, { dx, dy }) => !isHeld && (rise && !isRaised ? Math.abs(dy) : dy) > Math.max(4, Math.abs(dx)),
    onPanResponderMove: (_event, { dy }) => lowered.setValue(Math.max(0, dy)),
    onPanResponderRelease: (_event, gesture) => {
      const { dy, vy } = gesture;
      if (isFinal(gesture) && !isRaised) return onClose();
      if (isFinal(gesture)) {
        setRaised(false);
        lowered.setValue(Math.max(0, dy - rise));
      } else if (rise && isFinal({ dy: -dy, vy: -vy })) {
        setRaised(true);
        lowered.setValue(rise);
      }
      return Animated.spring(lowered, { toValue: 0, bounciness: 0, useNativeDriver }).start();
    },
    onPanResponderTerminate: () => lowered.setValue(0),
  });

  return (
    <View style={[styles.screen, isInScreen && over]}>
      <KeyboardDismissingPressable
        role="none"
        accessible={false}
        tabIndex={-1}
        onPress={isHeld ? undefined : onClose}
        style={styles.beside}
      />
      <Animated.View
        ref={sheet}
        role="dialog"
        aria-modal
        aria-label={translate(label)}
        tabIndex={-1}
        onAccessibilityEscape={onClose}
        style={[
          styles.sheet,
          { height: share && window.height * share, maxHeight: window.height * highest, transform: [{ translateY: lowered }] },
        ]}
      >
        <View {...pull.panHandlers} testID="sheetBar" style={[styles.bar, pulled]}>
          {onBack ? <BackButton onPress={onBack} /> : <View />}
          {!isHeld && <View style={styles.grip} />}
          <CloseButton testID="closeSheet" onPress={onClose} />
        </View>
        {children}
      </Animated.View>
    </View>
  );
}

const over = [StyleSheet.absoluteFill, TransparentModalScreenOptions.contentStyle];

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end' },
  beside: { ...StyleSheet.absoluteFill, cursor: 'auto' },
  sheet: {
    ...readingColumn,
    overflow: 'hidden',
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: Colors.white,
  },
  bar: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: SpacingScale.xsm, paddingTop: SpacingScale.sm2 },
  grip: {
    position: 'absolute',
    top: SpacingScale.sm,
    left: '50%',
    width: 40,
    height: 4,
    marginLeft: -20,
    borderRadius: 2,
    backgroundColor: dark_blue._30,
  },
});
