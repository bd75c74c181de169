import type { StaticScreenProps } from '@react-navigation/native';
import { Image, type ImageProps } from 'expo-image';
import { useCallback, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FloatingNavigationBarButton } from '@/design-system/buttons/FloatingNavigationBarButton';
import { useHeldFocus } from '@/design-system/dialogs/useHeldFocus';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';
import { LoadFailed } from '@/design-system/layout/LoadFailed';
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

  const row = useRef<ScrollView>(null);
  const start = { x: index * width, y: 0 };
  const showPressed = useEffectEvent(() => row.current?.scrollTo({ ...start, animated: false }));
  useLayoutEffect(() => showPressed(), []); // browsers know no `contentOffset`

  return (
    <View ref={page} role="dialog" aria-modal aria-label={label} tabIndex={-1} onAccessibilityEscape={close} style={styles.page}>
      <ScrollView ref={row} horizontal pagingEnabled contentOffset={start} showsHorizontalScrollIndicator={false}>
        {pictures.map(picture => (
          <ScrollView key={picture} maximumZoomScale={4} centerContent style={{ width }}>
            <Picture source={picture} alt={label} style={{ width, height }} />
          </ScrollView>
        ))}
      </ScrollView>
      <FloatingNavigationBarButton icon="close" onPress={close} style={{ marginTop: top }} />
    </View>
  );
}

function Picture({ style, ...picture }: Pick<ImageProps, 'source' | 'alt' | 'style'>) {
  const [isMissing, setMissing] = useState(false);
  return isMissing ? (
    <View style={[styles.missing, style]}>
      <LoadFailed onRetry={() => setMissing(false)} />
    </View>
  ) : (
    <Image {...picture} contentFit="contain" onError={() => setMissing(true)} style={style} />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.black },
  missing: { backgroundColor: Colors.white },
});
