import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { useTranslate } from '@/localisation/useTranslate';

import { Glyph } from '../icons/Glyph';
import { SpacingScale } from '../tokens/spacing';

interface HeaderButtonProps {
  onPress?: () => void;
}

export function HeaderBackButton({ onPress }: HeaderButtonProps) {
  const translate = useTranslate();
  return (
    <TouchableOpacity
      role="button"
      aria-label={translate('TRANSLATION.BACK')}
      testID="headerBackButton"
      onPress={onPress}
      style={styles.button}
    >
      <View style={styles.picture}>
        <Glyph name="arrowLeft" size={22} />
      </View>
    </TouchableOpacity>
  );
}

export function HeaderCloseButton({ onPress, testID = 'headerCloseButton' }: HeaderButtonProps & { testID?: string }) {
  const translate = useTranslate();
  return (
    <TouchableOpacity role="button" aria-label={translate('TRANSLATION.CLOSE')} testID={testID} onPress={onPress} style={styles.button}>
      <View style={styles.picture}>
        <Glyph name="close" size={18} />
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  // As high as the header and no wider than its picture: browsers give a header button half of the header.
  button: { alignSelf: 'stretch', minHeight: 44, justifyContent: 'center', paddingHorizontal: SpacingScale.md },
  picture: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center' },
});
