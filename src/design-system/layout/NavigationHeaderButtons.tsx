import { StyleSheet, View, type PressableStateCallbackType } from 'react-native';

import { useTranslate } from '@/localisation/useTranslate';

import { KeyboardDismissingPressable } from '../buttons/KeyboardDismissingPressable';
import { Glyph } from '../icons/Glyph';
import { SpacingScale } from '../tokens/spacing';

interface HeaderButtonProps {
  onPress?: () => void;
}

export function HeaderBackButton({ onPress }: HeaderButtonProps) {
  const translate = useTranslate();
  return (
    <KeyboardDismissingPressable aria-label={translate('TRANSLATION.BACK')} testID="headerBackButton" onPress={onPress} style={look}>
      <View style={styles.picture}>
        <Glyph name="arrowLeft" size={22} />
      </View>
    </KeyboardDismissingPressable>
  );
}

export function HeaderCloseButton({ onPress, testID = 'headerCloseButton' }: HeaderButtonProps & { testID?: string }) {
  const translate = useTranslate();
  return (
    <KeyboardDismissingPressable aria-label={translate('TRANSLATION.CLOSE')} testID={testID} onPress={onPress} style={look}>
      <View style={styles.picture}>
        <Glyph name="close" size={18} />
      </View>
    </KeyboardDismissingPressable>
  );
}

const look = ({ pressed }: PressableStateCallbackType) => [styles.button, pressed && styles.pressed];

const styles = StyleSheet.create({
  // As high as the header and no wider than its picture: browsers give a header button half of the header.
  button: { alignSelf: 'stretch', minHeight: 44, justifyContent: 'center', paddingHorizontal: SpacingScale.md },
  pressed: { opacity: 0.2 },
  picture: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center' },
});
