import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { useNativeDriver } from '../content/animationDriver';
import { SuccessIcon } from '../icons/SuccessIcon';
import { green } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { BodyBold } from '../typography/BodyBold';

/** One fade, in milliseconds. */
export const fade = 500;
const stays = 2_000;
/** How long the banner is needed, in milliseconds. */
export const animationDuration = fade + stays + fade;

/** Says that the new card was saved, and fades away. */
export function SuccessCreditCard() {
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const to = (toValue: number) => Animated.timing(opacity, { toValue, duration: fade, useNativeDriver });
    const banner = Animated.sequence([to(1), Animated.delay(stays), to(0)]);
    banner.start();
    return () => banner.stop();
  }, [opacity]);

  return (
    <Animated.View role="status" style={[styles.banner, { opacity }]}>
      <SuccessIcon />
      <BodyBold translate="TRANSLATION.SUBSCRIPTION_DETAILS.CC_UPDATED" style={styles.text} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacingScale.sm2,
    minHeight: 90,
    marginVertical: SpacingScale.sm,
    padding: SpacingScale.md,
    borderRadius: 12,
    backgroundColor: green._20,
  },
  text: { flex: 1 },
});
