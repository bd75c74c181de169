import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { SpacingScale } from '@/design-system/tokens/spacing';

/** A picture in the text of a lesson, as high as it needs to be. One that can't be fetched leaves no gap. */
export function LessonPicture({ address }: { address: string }) {
  const [aspectRatio, setAspectRatio] = useState(16 / 9);
  const [failed, setFailed] = useState(false);
  if (failed) return null;
  return (
    <Image
      source={address}
      contentFit="contain"
      aria-hidden
      onLoad={({ source: { width, height } }) => {
        if (width > 0 && height > 0) setAspectRatio(width / height);
      }}
      onError={() => setFailed(true)}
      style={[styles.picture, { aspectRatio }]}
    />
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', maxWidth: 480, alignSelf: 'center', marginVertical: SpacingScale.sm },
});
