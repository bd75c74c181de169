import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BaseImageButton } from '@/design-system/buttons/BaseImageButton';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { Glyph } from '@/design-system/icons/Glyph';
import { Colors } from '@/design-system/tokens/colors';
import { Gradients } from '@/design-system/tokens/gradients';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { H4 } from '@/design-system/typography/H4';
import type { TranslationKey } from '@/localisation/textKeys';
import { useTranslate } from '@/localisation/useTranslate';

import { CallPicture, type CallPictureName } from './CallPicture';

interface CallControlsProps {
  callerName: string;
  isBackDisabled?: boolean;
  onBack: () => void;
  /** The buttons at the bottom. */
  children: ReactNode;
}

/** Lies over the picture of a running call: the way back to the app, who it is, and the call's own buttons. */
export function CallControls({ callerName, isBackDisabled = false, onBack, children }: CallControlsProps) {
  const translate = useTranslate();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={styles.layer}>
      <LinearGradient colors={Gradients.blackToTransparentGradient} style={[styles.shade, styles.top]} />
      <LinearGradient colors={Gradients.transparentToBlackGradient} style={[styles.shade, styles.bottom]} />
      <View style={[styles.header, { marginTop: top }]}>
        <BaseImageButton
          testID="backButton"
          aria-label={translate('TRANSLATION.BACK')}
          disabled={isBackDisabled}
          onPress={onBack}
          style={isBackDisabled && styles.disabled}
        >
          <Glyph name="arrowLeft" color={Colors.white} />
        </BaseImageButton>
        <H4 color={Colors.white} numberOfLines={2} style={styles.name}>
          {callerName}
        </H4>
        <View style={styles.counterweight} />
      </View>
      <View style={[styles.buttons, { marginBottom: bottom + SpacingScale.lg }]}>{children}</View>
    </View>
  );
}

interface ControlButtonProps {
  translate: TranslationKey;
  picture: CallPictureName;
  /** Given for what is on or off. */
  isOn?: boolean;
  disabled?: boolean;
  testID: string;
  onPress: () => unknown;
}

export function ControlButton({ translate, picture, isOn, disabled = false, testID, onPress }: ControlButtonProps) {
  const textOf = useTranslate();
  return (
    <KeyboardDismissingPressable
      {...(isOn !== undefined && { role: 'switch', 'aria-checked': isOn })}
      aria-label={textOf(translate)}
      testID={testID}
      disabled={disabled}
      onPress={onPress}
      style={disabled && styles.disabled}
    >
      <CallPicture name={picture} ground={picture === 'hangUp' ? Colors.strongRed : undefined} />
    </KeyboardDismissingPressable>
  );
}

const shadeHeight = 160;

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, justifyContent: 'space-between', pointerEvents: 'box-none' },
  shade: { position: 'absolute', left: 0, right: 0, height: shadeHeight, pointerEvents: 'none' },
  top: { top: 0 },
  bottom: { bottom: 0 },
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 60 },
  name: { flex: 1, textAlign: 'center' },
  counterweight: { width: 55 },
  buttons: { ...readingColumn, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', gap: SpacingScale.sm },
  disabled: { opacity: 0.4 },
});
