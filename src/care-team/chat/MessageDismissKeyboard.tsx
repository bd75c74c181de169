import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { ChevronDownIcon } from '@/design-system/icons/ChevronDownIcon';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { useTranslate } from '@/localisation/useTranslate';

const nothingElse = () => undefined;

/** A tab on the edge of the input that puts the keyboard away. */
export function MessageDismissKeyboard() {
  const translate = useTranslate();
  return (
    <KeyboardDismissingPressable
      aria-label={translate('TRANSLATION.CLOSE')}
      onPress={nothingElse}
      hitSlop={SpacingScale.lg}
      style={styles.tab}
    >
      <ChevronDownIcon />
      <Svg width={12} height={12} aria-hidden style={styles.corner}>
        <Path d="M0 0v12h12A12 12 0 0 1 0 0Z" fill={Colors.white} />
      </Svg>
    </KeyboardDismissingPressable>
  );
}

const styles = StyleSheet.create({
  tab: {
    position: 'absolute',
    bottom: '100%',
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: 55,
    height: 35,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: Colors.white,
  },
  corner: { position: 'absolute', left: '100%', bottom: 0 },
});
