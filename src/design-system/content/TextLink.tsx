import { Text, type TextProps } from 'react-native';

import { isSecondTap } from '../buttons/secondTap';

interface TextLinkProps extends TextProps {
  onPress: () => void;
}

/** A link within a sentence, which takes its looks from the text around it. The enter key opens it too. */
export function TextLink({ onPress, ...rest }: TextLinkProps) {
  const byKeyboard = {
    tabIndex: 0,
    onKeyDown: (event: { key?: string }) => {
      if (event.key === 'Enter') onPress();
    },
  };
  return <Text role="link" {...byKeyboard} {...rest} onPress={event => isSecondTap(event) || onPress()} />;
}
