import type { ComponentProps } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { CTAButton } from './CTAButton';

interface SubmitButtonProps extends Pick<ComponentProps<typeof CTAButton>, 'translationKey' | 'icon' | 'disabled' | 'loading' | 'testID'> {
  isComplete: boolean;
  /** Sends the form, or shows what is missing. */
  onPress: () => Promise<void>;
  /** The look of the area around the button. */
  style?: StyleProp<ViewStyle>;
}

/** Sends a form. It is greyed until the form is complete; a press counts then too and shows what is missing. */
export const SubmitButton = ({ isComplete, style, ...button }: SubmitButtonProps) => (
  <View style={style}>
    <CTAButton {...button} inactive={!isComplete} />
  </View>
);
