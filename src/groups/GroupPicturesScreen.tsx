import type { StaticScreenProps } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useCallback, useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FloatingNavigationBarButton } from '@/design-system/buttons/FloatingNavigationBarButton';
import { useHeldFocus } from '@/design-system/dialogs/useHeldFocus';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';
import { Colors } from '@/design-system/tokens/colors';
import { useTranslate } from '@/localisation/useTranslate';

type GroupPicturesProps = StaticScreenProps<{ pictures: readonly string[]; index: number }>;

/** The pictures of a post, each as large as the display, side by side. */
export default function GroupPicturesScreen({ route }: GroupPicturesProps) {
  const { pictures, index } = route.params;
  const translate = useTranslate();
  const { width, height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const page = useRef<View>(null);
  const pop = usePopOwnRoute();
  const close = useCallback(() => pop(), [pop]);
  useHeldFocus(page, close);
  const label = translate('TRANSLATION.GROUP_POST.PICTURE');

  return (
    <View ref={page} role="dialog" aria-modal aria-label={label} tabIndex={-1} onAccessibilityEscape={close} style={styles.page}>
      <ScrollView horizontal pagingEnabled contentOffset={{ x: index * width, y: 0 }} showsHorizontalScrollIndicator={false}>
        {pictures.map(picture => (
          <ScrollView key={picture} maximumZoomScale={4} centerContent style={{ width }}>
            <Image source={picture} alt={label} contentFit="contain" style={{ width, height }} />
          </ScrollView>
        ))}
      </ScrollView>
      <FloatingNavigationBarButton icon="close" onPress={close} style={{ marginTop: top }} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.black } });
