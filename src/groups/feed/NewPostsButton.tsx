import { Animated, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { StandardButton } from '@/design-system/buttons/StandardButton';
import { useProgress } from '@/design-system/content/useProgress';
import { Glyph } from '@/design-system/icons/Glyph';
import { Colors } from '@/design-system/tokens/colors';
import { Shadows } from '@/design-system/tokens/shadows';

interface NewPostsButtonProps {
  isVisible: boolean;
  onPress: () => void;
}

/** Floats over the feed while others have written something. It comes from above when the feed opens with it. */
export function NewPostsButton({ isVisible, onPress }: NewPostsButtonProps) {
  const progress = useProgress({ duration: 500 });
  const { top } = useSafeAreaInsets();
  if (!isVisible) return null;
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [-150 - top, 0] });
  return (
    <Animated.View style={[styles.place, { top: top + 50, transform: [{ translateY }] }]}>
      <StandardButton
        translate="TRANSLATION.GROUP_FEED.NEW_POSTS"
        rightIcon={<Glyph name="arrowUp" size={16} solid color={Colors.white} />}
        onPress={onPress}
        style={Shadows.button}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'box-none' },
});
