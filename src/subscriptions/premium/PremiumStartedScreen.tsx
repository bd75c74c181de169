import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Image } from 'expo-image';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';

import selfCare from '@/assets/images/guided/slide-self-care.svg';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { PopupHeader } from '@/design-system/activity-headers/PopupHeader';
import { LiveMessage } from '@/design-system/content/LiveMessage';
import { CheckmarkBadge } from '@/design-system/icons/CheckmarkBadge';
import { ScreenTopIllustration } from '@/design-system/layout/ScreenTopIllustration';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { H2 } from '@/design-system/typography/H2';

import { PurchaseThanks } from './parts/PurchaseThanks';
import type { PremiumStack } from './premiumStack';

/** Confirms the purchase of self-care. */
export function PremiumStartedScreen({ route }: NativeStackScreenProps<PremiumStack, 'PremiumStarted'>) {
  const { premiumType, selectedPricePackage } = route.params;

  const trackPurchase = useEffectEvent(() => {
    const plan = { premiumType, billing_period: selectedPricePackage.interval };
    analytics.track(AnalyticEvents.ACTIVITY.COMPLETED, { activity_type: AnalyticEvents.SELFCARE_ACTIVATION.VIEWED, ...plan });
    analytics.track(AnalyticEvents.KV_PREMIUM.PREMIUM_STARTED, plan);
  });
  useEffect(() => trackPurchase(), []);

  return (
    <PurchaseThanks>
      <ScreenTopIllustration
        blob={<PopupHeader activityType="self_care_activation" />}
        icon={<Image source={selfCare} contentFit="contain" aria-hidden style={styles.picture} />}
      />
      <CheckmarkBadge />
      <LiveMessage>
        <H2 aria-level={1} translate="TRANSLATION.KV_PREMIUM.CONFIRM_TEXT" style={styles.heading} />
      </LiveMessage>
    </PurchaseThanks>
  );
}

const styles = StyleSheet.create({
  picture: { width: 210, height: 163 },
  heading: { textAlign: 'center', marginHorizontal: SpacingScale.md },
});
