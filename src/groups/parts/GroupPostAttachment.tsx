import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { push } from '@/core/navigation/go';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { useTranslate } from '@/localisation/useTranslate';

import type { GroupAttachment } from '../post';

/** The pictures of a post. A press shows them as large as the display. */
export function GroupPostAttachment({ attachments }: { attachments: readonly GroupAttachment[] }) {
  const navigation = useNavigation();
  const translate = useTranslate();
  const pictures = attachments.map(({ urls }) => urls.original);

  function enlarge(index: number) {
    analytics.track(AnalyticEvents.GROUPS.PHOTO_ENLARGED);
    push(navigation, 'GroupPictures', { pictures, index });
  }
  return (
    <View style={styles.row}>
      {attachments.map(({ checksum, urls }, index) => (
        <KeyboardDismissingPressable
          key={checksum}
          aria-label={translate('TRANSLATION.GROUP_POST.PICTURE')}
          onPress={() => enlarge(index)}
          style={styles.frame}
        >
          <Image source={urls.original} style={styles.picture} />
        </KeyboardDismissingPressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: SpacingScale.sm, marginTop: SpacingScale.sm2 },
  frame: { width: '100%', maxWidth: 313, aspectRatio: 313 / 197, overflow: 'hidden', borderRadius: 8, backgroundColor: blue._10 },
  picture: { width: '100%', height: '100%' },
});
