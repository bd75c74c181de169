import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import placeholder from '@/assets/images/activities/placeholder-avatar.svg';
import { ActivityIndicator } from '@/design-system/content/ActivityIndicator';
import { widestPhone } from '@/design-system/tokens/widths';

/** The photo, across the page of a phone; a drawing for those who have none. */
export function TherapistPhoto({ address }: { address?: string | null }) {
  const [settled, setSettled] = useState<string>();
  const settle = () => setSettled(address ?? undefined);

  return (
    <View style={styles.area}>
      {address ? (
        <Image
          source={address}
          contentFit="cover"
          contentPosition="top"
          aria-hidden
          onLoad={settle}
          onError={settle}
          style={styles.photo}
        />
      ) : (
        <Image source={placeholder} contentFit="contain" aria-hidden style={styles.placeholder} />
      )}
      {address && settled !== address && <ActivityIndicator size="large" style={styles.photo} />}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { width: '100%', maxWidth: widestPhone, height: 365, alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  photo: { ...StyleSheet.absoluteFill },
  placeholder: { width: 265, height: 265 },
});
