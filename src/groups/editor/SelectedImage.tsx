import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { CloseButton } from '@/design-system/buttons/CloseButton';
import { blue, Colors } from '@/design-system/tokens/colors';
import { useTranslate } from '@/localisation/useTranslate';

interface SelectedImageProps {
  uri: string;
  disabled: boolean;
  onRemove: () => void;
}

/** The picture of the post that is being written. */
export function SelectedImage({ uri, disabled, onRemove }: SelectedImageProps) {
  const translate = useTranslate();
  return (
    <View style={styles.frame}>
      <Image source={uri} alt={translate('TRANSLATION.GROUP_POST.PICTURE')} style={styles.picture} />
      <CloseButton
        aria-label={translate('TRANSLATION.GROUP_DELETE_POSTS.DELETE')}
        disabled={disabled}
        iconWidth={14}
        iconHeight={14}
        onPress={onRemove}
        style={styles.remove}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 313,
    aspectRatio: 313 / 197,
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: blue._10,
  },
  picture: { width: '100%', height: '100%' },
  remove: { position: 'absolute', top: 8, right: 8, width: 44, height: 44, borderRadius: 22, backgroundColor: `${Colors.white}E6` },
});
