import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Image } from 'expo-image';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';

import guidedCare from '@/assets/images/guided/slide-physio.svg';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { LiveMessage } from '@/design-system/content/LiveMessage';
import { CheckmarkBadge } from '@/design-system/icons/CheckmarkBadge';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { H3 } from '@/design-system/typography/H3';

import { PurchaseThanks } from './parts/PurchaseThanks';
import type { PremiumStack } from './premiumStack';

const { PREMIUM_STARTED, PREMIUM_UPGRADED } = AnalyticEvents.KV_PREMIUM;

/** Confirms the purchase of guided care. */
export function GuidedCareSuccess({ route }: NativeStackScreenProps<PremiumStack, 'GuidedCareSuccess'>) {
  const { isUpgrade, location, selectedPricePackage } = route.params;

  const trackPurchase = useEffectEvent(() => {
    const plan = { premiumType: 'guidedCare', location, billing_period: selectedPricePackage.interval };
    analytics.track(PREMIUM_STARTED, { ...plan, isUpgrade });
    if (isUpgrade) analytics.track(PREMIUM_UPGRADED, plan);
  });
  useEffect(() => trackPurchase(), []);

  return (
    <PurchaseThanks>
      <Image source={guidedCare} contentFit="contain" aria-hidden style={styles.picture} />
      <CheckmarkBadge />
      <LiveMessage style={styles.message}>
        <H3
          aria-level={1}
          translate={isUpgrade ? 'TRANSLATION.GUIDED_CARE.SUCCESS.HEADING' : 'TRANSLATION.GUIDED_CARE.SUCCESS.CREATED_HEADING'}
          style={styles.heading}
        />
      </LiveMessage>
    </PurchaseThanks>
  );
}

const styles = StyleSheet.create({
  picture: { width: 240, height: 180, marginTop: 'auto' },
  message: { marginBottom: 'auto' },
  heading: { textAlign: 'center', marginHorizontal: SpacingScale.md },
});
