import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SpacingScale } from '../tokens/spacing';
import { VerticalSpace } from './VerticalSpace';

interface ScreenTopIllustrationProps {
  /** The shape behind the picture. */
  blob?: ReactNode;
  icon?: ReactNode;
  /** A drawing on the web, shown instead of `icon`. */
  illustrationUri?: string;
}

/** The large picture at the top of a screen. */
export function ScreenTopIllustration({ blob, icon, illustrationUri }: ScreenTopIllustrationProps) {
  return (
    <View style={styles.column}>
      <View style={styles.box}>{blob}</View>
      <View style={styles.picture}>
        {illustrationUri ? (
          // As an image: scripts in a drawing from the web never run.
          <Image source={illustrationUri} contentFit="contain" aria-hidden style={styles.drawing} />
        ) : (
          icon
        )}
      </View>
      <VerticalSpace size={SpacingScale.lg} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%' },
  // In wide windows the texts below stay in view.
  box: { width: '100%', aspectRatio: 180 / 101, maxHeight: 240 },
  picture: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: SpacingScale.xxl,
    pointerEvents: 'none',
  },
  drawing: { width: 163, height: 174 },
});
