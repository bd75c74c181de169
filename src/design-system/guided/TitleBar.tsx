import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { TranslationKey } from '@/localisation/textKeys';
import { takeFocus } from '@/platform/focus';

import { BackButton } from '../buttons/BackButton';
import { CloseButton } from '../buttons/CloseButton';
import { Colors } from '../tokens/colors';
import { Shadows } from '../tokens/shadows';
import { SpacingScale } from '../tokens/spacing';
import { Overline } from '../typography/Overline';

/** What a screen leaves free below the safe area, since the bar lies over its content. */
export const titleBarHeight = 56;

interface TitleBarProps {
  header: TranslationKey;
  back: () => void;
  close: () => void;
  showBackButton?: boolean;
  showCrossButton?: boolean;
  /** The flow's present step. With each new one the title takes the focus, so that screen readers and keyboards begin at the top. */
  step?: number;
  /** Names the title text. */
  testID?: string;
}

/** The bar over the steps of a flow: one step back, the flow's name, and the way out. */
export function TitleBar({ header, back, close, showBackButton = true, showCrossButton = true, step, testID }: TitleBarProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <View style={styles.slot}>{showBackButton && <BackButton onPress={back} />}</View>
      {/* Its size is limited, since a second line would cover the content. */}
      <Overline
        key={step}
        ref={step === undefined ? undefined : takeFocus}
        testID={testID}
        translate={header}
        role="heading"
        aria-level={1}
        maxFontSizeMultiplier={1.4}
        style={styles.title}
      />
      <View testID="titleBarCloseButton" style={styles.slot}>
        {showCrossButton && <CloseButton onPress={close} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: SpacingScale.sm2,
    backgroundColor: Colors.white,
    ...Shadows.titleBar,
  },
  slot: { width: 55, minHeight: 42 },
  title: { flex: 1, minWidth: 0, textAlign: 'center' }, // a long word breaks, or it would push the way out off a narrow screen
});
