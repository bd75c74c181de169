import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Image } from 'expo-image';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import picture from '@/assets/images/chat/book-a-call.svg';
import { inKronor } from '@/core/payments/money';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { LoadingView } from '@/design-system/content/LoadingView';
import { LoadFailed } from '@/design-system/layout/LoadFailed';
import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { PlanCard } from '@/design-system/payments/PlanCard';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H2 } from '@/design-system/typography/H2';
import { takeFocus } from '@/platform/focus';

import type { PurchaseStack } from './purchaseStack';
import { usePTOnDemandPrice } from './usePTOnDemandPrice';

/** What a single consultation gives, and what it costs. */
export function PtOnDemandInfo({ navigation }: NativeStackScreenProps<PurchaseStack, 'PtOnDemandInfo'>) {
  const { data: price, isError, refetch } = usePTOnDemandPrice();

  useEffect(() => {
    analytics.track(AnalyticEvents.PT_ON_DEMAND.INFO_VIEWED);
  }, []);

  if (!price) return isError ? <LoadFailed onRetry={refetch} /> : <LoadingView loading />;
  return (
    <StickyFooterLayout
      edges={['bottom', 'left', 'right']}
      footer={
        <CTAButton
          testID="ptOnDemandContinueButton"
          translationKey="TRANSLATION.CTA_CONTINUE"
          icon="arrow"
          onPress={() => navigation.navigate('PaymentItem', { price })}
          style={styles.button}
        />
      }
    >
      <View style={styles.page}>
        <Image source={picture} contentFit="contain" aria-hidden style={styles.picture} />
        <H2 ref={takeFocus} translate="TRANSLATION.PT_ON_DEMAND.INFO.TITLE_CALL" style={styles.centred} />
        <Body translate="TRANSLATION.PT_ON_DEMAND.INFO.BODY_CALL" style={styles.centred} />
        <PlanCard
          testID="ptOnDemandOffer"
          heading="TRANSLATION.PT_ON_DEMAND.INFO.BULLET_TITLE_CALL"
          price={{
            translate: 'TRANSLATION.PAYMENT.AMOUNT_WITH_CURRENCY',
            translateParams: { amount: inKronor(price.unit_amount) },
          }}
          bullets={[
            'TRANSLATION.PT_ON_DEMAND.INFO.BULLET_1',
            'TRANSLATION.PT_ON_DEMAND.INFO.BULLET_2',
            'TRANSLATION.PT_ON_DEMAND.INFO.BULLET_3',
          ]}
        />
      </View>
    </StickyFooterLayout>
  );
}

const styles = StyleSheet.create({
  page: { ...readingColumn, gap: SpacingScale.sm2, paddingBottom: SpacingScale.md },
  picture: { alignSelf: 'center', width: 249, height: 140 },
  centred: { textAlign: 'center' },
  button: { alignSelf: 'center' },
});
