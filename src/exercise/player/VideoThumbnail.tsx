import { Image } from 'expo-image';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { ActivityIndicatorTransparent } from '@/design-system/content/ActivityIndicatorTransparent';
import { blue, Colors } from '@/design-system/tokens/colors';
import { Shadows } from '@/design-system/tokens/shadows';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Overline } from '@/design-system/typography/Overline';

import { PlayerPicture } from './PlayerPicture';

interface VideoThumbnailProps {
  url: string;
  loading: boolean;
  onPress: () => void;
  ref?: Ref<View>;
}

/** The still picture that a film is started from. */
export const VideoThumbnail = ({ url, loading, onPress, ref }: VideoThumbnailProps) => (
  <KeyboardDismissingPressable ref={ref} testID="videoThumbnailPressable" aria-busy={loading} onPress={onPress} style={styles.layer}>
    {url !== '' && <Image source={{ uri: url }} contentFit="contain" aria-hidden style={StyleSheet.absoluteFill} />}
    {loading ? (
      <ActivityIndicatorTransparent size="large" />
    ) : (
      <>
        <View style={styles.disc}>
          <PlayerPicture name="play" size={36} />
        </View>
        <Overline translate="TRANSLATION.PLAY_VIDEO" color={Colors.white} style={styles.label} />
      </>
    )}
  </KeyboardDismissingPressable>
);

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SpacingScale.sm, backgroundColor: blue._20 },
  disc: {
    width: 75,
    height: 75,
    borderRadius: 38,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `${Colors.black}5E`,
  },
  label: { paddingHorizontal: SpacingScale.sm2, borderRadius: 10, backgroundColor: `${Colors.black}8C`, ...Shadows.text },
});
