import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import consultationPicture from '@/assets/images/chat/book-a-call.svg';
import guidedCarePicture from '@/assets/images/guided/slide-physio.svg';
import { inKronor } from '@/core/payments/money';
import { useSelfCareContext } from '@/core/subscriptions/selfCareContext';
import { isRunning } from '@/core/subscriptions/subscription';
import { usePlanPrices } from '@/core/subscriptions/usePlanPrices';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { LoadingView } from '@/design-system/content/LoadingView';
import { LoadFailed } from '@/design-system/layout/LoadFailed';
import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { Pill } from '@/design-system/payments/Pill';
import { PlanCard } from '@/design-system/payments/PlanCard';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H3 } from '@/design-system/typography/H3';
import { useTranslate } from '@/localisation/useTranslate';
import { takeFocus } from '@/platform/focus';

import type { PurchaseStack } from './purchaseStack';
import { usePTOnDemandPrice } from './usePTOnDemandPrice';

const purchase = { premiumType: 'guidedCare', location: 'PTonDemand' } as const;

/** Lets the patient choose between a single consultation and guided care. */
export function SelectConsultation({ navigation }: NativeStackScreenProps<PurchaseStack, 'SelectConsultation'>) {
  const translate = useTranslate();
  const consultation = usePTOnDemandPrice();
  const guidedCare = usePlanPrices('guidedCare');
  const { selfCareSubscription } = useSelfCareContext();
  const [choice, setChoice] = useState<'PtOnDemand' | 'GuidedCare'>('PtOnDemand');
  const choiceOf = (option: typeof choice) => ({ isSelected: choice === option, onSelect: () => setChoice(option) });

  const trackView = useEffectEvent(() =>
    analytics.track(AnalyticEvents.PT_ON_DEMAND.UPSELL_VIEWED, {
      premiumType: 'selfCare',
      billing_period: selfCareSubscription?.interval,
    }),
  );
  useEffect(() => trackView(), []);

  if (consultation.isLoadingError || guidedCare.isError) {
    return <LoadFailed onRetry={() => Promise.all([consultation.isLoadingError && consultation.refetch(), guidedCare.refetch()])} />;
  }
  if (!consultation.data || !guidedCare.data) return <LoadingView loading />;

  const price = consultation.data;
  const { year } = guidedCare.data;
  const plan = selfCareSubscription && isRunning(selfCareSubscription) ? selfCareSubscription : null;
  const paysByYear = plan?.interval === 'year';
  const increase = inKronor(year.monthPrice - (plan?.monthPrice ?? 0));

  function go() {
    if (choice === 'PtOnDemand') navigation.navigate('PaymentItem', { price });
    // Who pays by the year is offered no other period.
    else if (paysByYear) navigation.navigate('PremiumCheckout', { ...purchase, selectedPricePackage: year });
    else navigation.navigate('PremiumBillingPeriod', purchase);
  }

  return (
    <StickyFooterLayout
      testID="selectConsultationContainer"
      edges={['bottom', 'left', 'right']}
      footer={
        <CTAButton
          testID="selectConsultationCTA"
          translationKey="TRANSLATION.PAYMENT.SELECT_CONSULTATION.CTA"
          onPress={go}
          style={styles.button}
        />
      }
    >
      <View style={styles.page}>
        <H3 ref={takeFocus} translate="TRANSLATION.PAYMENT.SELECT_CONSULTATION.TITLE" />
        <Body translate="TRANSLATION.PAYMENT.SELECT_CONSULTATION.SUBTITLE" />
        <View role="radiogroup" aria-label={translate('TRANSLATION.PAYMENT.SELECT_CONSULTATION.TITLE')} style={styles.choices}>
          <PlanCard
            testID="choosePtOnDemand"
            picture={consultationPicture}
            heading="TRANSLATION.PAYMENT.SELECT_CONSULTATION.PT_ON_DEMAND.TITLE"
            price={{
              translate: 'TRANSLATION.PRICE',
              translateParams: { currency: price.currency, price: inKronor(price.unit_amount) },
            }}
            bullets={['TRANSLATION.PAYMENT.SELECT_CONSULTATION.PT_ON_DEMAND.BULLET']}
            choice={choiceOf('PtOnDemand')}
          />
          <PlanCard
            testID="chooseGuidedCare"
            picture={guidedCarePicture}
            pill={<Pill translate="TRANSLATION.PAYMENT.SELECT_CONSULTATION.GUIDED_CARE.POPULAR_CHOICE" />}
            heading="TRANSLATION.PAYMENT.SELECT_CONSULTATION.GUIDED_CARE.TITLE"
            from={paysByYear ? undefined : 'TRANSLATION.PAYMENT.SELECT_CONSULTATION.GUIDED_CARE.FROM'}
            price={{
              children:
                translate('TRANSLATION.PRICE_INCREASE', { currency: year.currency, price: increase }) +
                translate('TRANSLATION.PRICE_INTERVAL', { interval: 'month' }),
            }}
            bullets={[
              'TRANSLATION.PAYMENT.SELECT_CONSULTATION.GUIDED_CARE.BULLET_1',
              'TRANSLATION.PAYMENT.SELECT_CONSULTATION.GUIDED_CARE.BULLET_2',
              'TRANSLATION.PAYMENT.SELECT_CONSULTATION.GUIDED_CARE.BULLET_3',
            ]}
            choice={choiceOf('GuidedCare')}
          />
        </View>
      </View>
    </StickyFooterLayout>
  );
}

const styles = StyleSheet.create({
  page: { ...readingColumn, gap: SpacingScale.sm2, paddingBottom: SpacingScale.md },
  choices: { gap: SpacingScale.lg, marginTop: SpacingScale.sm },
  button: { alignSelf: 'center' },
});
