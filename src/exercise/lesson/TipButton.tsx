import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import tipPicture from '@/assets/images/exercise/tip.svg';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { useNativeDriver } from '@/design-system/content/animationDriver';
import { yellow } from '@/design-system/tokens/colors';
import { useTranslate } from '@/localisation/useTranslate';

interface TipButtonProps {
  /** Whether the patient may want the tip now. */
  animate: boolean;
  onPress: () => void;
}

/** Three beats, once. */
function Pulse() {
  const [beat] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const pulse = Animated.timing(beat, { toValue: 1, duration: 1000, easing: Easing.ease, useNativeDriver });
    const pulses = Animated.loop(pulse, { iterations: 3 });
    pulses.start();
    return () => pulses.stop();
  }, [beat]);

  const scale = beat.interpolate({ inputRange: [0, 0.7, 1], outputRange: [1, 25 / 18, 1] });
  return <Animated.View style={[styles.disc, styles.behind, { transform: [{ scale }] }]} />;
}

export function TipButton({ animate, onPress }: TipButtonProps) {
  const translate = useTranslate();
  return (
    <KeyboardDismissingPressable aria-label={translate('TRANSLATION.QUIZ.TIP_HEADER')} hitSlop={4} onPress={onPress}>
      {animate && <Pulse />}
      <View style={styles.disc}>
        <Image source={tipPicture} aria-hidden style={styles.picture} />
      </View>
    </KeyboardDismissingPressable>
  );
}

const styles = StyleSheet.create({
  disc: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center', backgroundColor: yellow._20 },
  behind: { position: 'absolute', backgroundColor: yellow._10 },
  picture: { width: 26, height: 26 },
});
