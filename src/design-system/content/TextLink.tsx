import { Text, type TextProps } from 'react-native';

import { pressedByKey } from '../buttons/pressedByKey';
import { isSecondTap } from '../buttons/secondTap';
import { usePressGuard } from '../buttons/usePressGuard';

interface TextLinkProps extends TextProps {
  onPress: () => void;
}

const byKeyboard = { tabIndex: 0, ...pressedByKey('link') };

/** A link within a sentence, which takes its looks from the text around it. */
export function TextLink({ onPress, ...rest }: TextLinkProps) {
  const press = usePressGuard(onPress);
  return <Text role="link" {...byKeyboard} {...rest} onPress={event => isSecondTap(event) || press(event)} />;
}
