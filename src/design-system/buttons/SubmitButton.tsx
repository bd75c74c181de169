import type { ComponentProps } from 'react';
import { Keyboard, Pressable, type StyleProp, type ViewStyle } from 'react-native';

import { CTAButton } from './CTAButton';

interface SubmitButtonProps extends Pick<ComponentProps<typeof CTAButton>, 'translationKey' | 'icon' | 'loading' | 'testID'> {
  isComplete: boolean;
  /** Other reasons to keep the button greyed; a tap says nothing then. */
  disabled?: boolean;
  /** Sends the form, or shows what is missing. */
  onPress: () => Promise<void>;
  /** The look of the area around the button. */
  style?: StyleProp<ViewStyle>;
}

/** Sends a form. It is greyed until the form is complete; a tap on it counts too and shows what is missing. */
export function SubmitButton({ isComplete, disabled = false, onPress, style, ...button }: SubmitButtonProps) {
  function pressGreyed() {
    Keyboard.dismiss(); // messages wait until the patient has left the field
    void onPress();
  }
  // Not `disabled` while the button works: a disabled area would call the button in it disabled as well.
  return (
    <Pressable accessible={false} role="presentation" tabIndex={-1} onPress={isComplete ? undefined : pressGreyed} style={style}>
      <CTAButton {...button} disabled={!isComplete || disabled} onPress={onPress} />
    </Pressable>
  );
}
