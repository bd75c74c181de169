import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { TranslationKey } from '@/localisation/textKeys';
import { useTranslate } from '@/localisation/useTranslate';

import { KeyboardDismissingPressable } from '../buttons/KeyboardDismissingPressable';
import { TouchRoom } from '../buttons/TouchRoom';
import type { Action } from '../buttons/usePressGuard';
import { Glyph } from '../icons/Glyph';
import { Colors, dark_blue } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { HeaderTitle } from './HeaderTitle';

export interface NavigationBarButton {
  /** "back", "close" or a picture; a picture needs an `aria-label`. */
  icon: ReactNode;
  onPress?: Action;
  testID?: string;
  'aria-label'?: string;
}

interface NavigationBarProps {
  style?: StyleProp<ViewStyle>;
  translateTitle?: TranslationKey | '';
  leftButton?: NavigationBarButton;
  rightButton?: NavigationBarButton;
  /** A line under the bar, for instance once content has scrolled beneath it. */
  showBottomEdge?: boolean;
  rightButtonWithCircle?: boolean;
}

const pictures = {
  back: { picture: <Glyph name="arrowLeft" size={22} />, label: 'TRANSLATION.BACK' },
  close: { picture: <Glyph name="close" size={18} />, label: 'TRANSLATION.CLOSE' },
} as const;

function Slot({ button, style }: { button?: NavigationBarButton; style: StyleProp<ViewStyle> }) {
  const translate = useTranslate();
  if (!button) return <View style={styles.slot} />;
  const { icon } = button;
  const known = icon === 'back' ? pictures.back : icon === 'close' ? pictures.close : undefined;

  return (
    <View style={styles.slot}>
      <KeyboardDismissingPressable
        aria-label={button['aria-label'] ?? (known && translate(known.label))}
        testID={button.testID}
        hitSlop={SpacingScale.lg}
        onPress={button.onPress}
        style={[styles.button, style]}
      >
        <TouchRoom x={SpacingScale.md} y={SpacingScale.sm} />
        {known ? known.picture : icon}
      </KeyboardDismissingPressable>
    </View>
  );
}

/** The title bar of screens that draw their own. */
export function NavigationBar({
  style,
  translateTitle = '',
  leftButton,
  rightButton,
  showBottomEdge = false,
  rightButtonWithCircle = false,
}: NavigationBarProps) {
  const [edge] = useState(() => new Animated.Value(showBottomEdge ? 1 : 0));
  const shown = useRef(showBottomEdge);

  useEffect(() => {
    if (shown.current === showBottomEdge) return;
    shown.current = showBottomEdge;
    Animated.timing(edge, { toValue: showBottomEdge ? 1 : 0, duration: 100, easing: Easing.linear, useNativeDriver: false }).start();
  }, [edge, showBottomEdge]);

  return (
    <View style={[styles.bar, style]}>
      <View testID={`navbarTitle-${translateTitle}`} style={styles.row}>
        <Slot button={leftButton} style={styles.start} />
        {translateTitle ? <HeaderTitle aria-level={1} translate={translateTitle} style={styles.title} /> : <View style={styles.title} />}
        <Slot button={rightButton} style={rightButtonWithCircle ? styles.circle : styles.end} />
      </View>
      <Animated.View style={[styles.edge, { opacity: edge }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: Colors.white },
  row: {
    minHeight: 64,
    paddingHorizontal: SpacingScale.md,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  slot: { width: 44, height: 44 },
  button: { flex: 1, justifyContent: 'center' },
  start: { alignItems: 'flex-start' },
  end: { alignItems: 'flex-end' },
  circle: { alignItems: 'center', backgroundColor: Colors.white, borderRadius: 22 },
  title: { flex: 1, minWidth: 0, textAlign: 'center' }, // a long word breaks, or it would push the way out off a narrow screen
  edge: { height: 1, backgroundColor: dark_blue._30 },
});
