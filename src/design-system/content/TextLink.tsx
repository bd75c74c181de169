import { Text, type TextProps } from 'react-native';

import { pressedByKey } from '../buttons/pressedByKey';
import { isSecondTap } from '../buttons/secondTap';

interface TextLinkProps extends TextProps {
  onPress: () => void;
}

const byKeyboard = { tabIndex: 0, ...pressedByKey('link') };

/** A link within a sentence, which takes its looks from the text around it. */
export const TextLink = ({ onPress, ...rest }: TextLinkProps) => (
  <Text role="link" {...byKeyboard} {...rest} onPress={event => isSecondTap(event) || onPress()} />
);
