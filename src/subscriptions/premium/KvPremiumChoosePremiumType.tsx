import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { inKronor } from '@/core/payments/money';
import type { PricePackage } from '@/core/payments/prices';
import { useSelfCareContext } from '@/core/subscriptions/selfCareContext';
import type { PremiumType } from '@/core/subscriptions/subscription';
import { usePlanPrices } from '@/core/subscriptions/usePlanPrices';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { LoadingView } from '@/design-system/content/LoadingView';
import { LoadFailed } from '@/design-system/layout/LoadFailed';
import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H3 } from '@/design-system/typography/H3';
import { useTranslate } from '@/localisation/useTranslate';

import { GuidedCareBenefitsCard } from './parts/GuidedCareBenefitsCard';
import { PremiumFaq } from './parts/PremiumFaq';
import { SelfCareBenefitsCard } from './parts/SelfCareBenefitsCard';
import type { PremiumStack } from './premiumStack';
import { canChangeInterval } from './canChangeInterval';

/** Lets the patient choose between the two plans: self-care and guided care. */
export function KvPremiumChoosePremiumType({ navigation, route }: NativeStackScreenProps<PremiumStack, 'KvPremiumChoosePremiumType'>) {
  const { isActiveSelfcare, selfCareSubscription } = useSelfCareContext();
  const guidedCare = usePlanPrices('guidedCare');
  const selfCare = usePlanPrices('selfCare');
  const translate = useTranslate();
  const [selected, setSelected] = useState<PremiumType>('guidedCare');

  // Such a subscriber can change only to guided care, and is led there at once. When they come back, this page stays.
  const hasNoChoice = isActiveSelfcare && !canChangeInterval(selfCareSubscription);
  const forward = useEffectEvent(() => {
    const isOnTop = navigation.getState().routes.at(-1)?.key === route.key;
    if (!hasNoChoice || !isOnTop) return;
    analytics.track(AnalyticEvents.KV_PREMIUM.CHANGE_SUBSCRIPTION);
    navigation.push('GuidedCareAbout', {});
  });
  useEffect(() => {
    const soon = setTimeout(forward); // a stack that is still being drawn ignores `push`
    return () => clearTimeout(soon);
  }, [hasNoChoice]);

  if (guidedCare.isError || selfCare.isError) {
    return <LoadFailed onRetry={() => Promise.all([guidedCare.refetch(), selfCare.refetch()])} />;
  }
  if (!guidedCare.data || !selfCare.data) return <LoadingView loading />;

  const packages = { guidedCare: guidedCare.data.year, selfCare: selfCare.data.year };
  const choiceOf = (plan: PremiumType) => ({ isSelected: selected === plan, onSelect: () => setSelected(plan) });
  const checkout = (selectedPricePackage: PricePackage) => {
    const analyticsParams = { billing_period: selectedPricePackage.interval, premiumType: selected };
    return { selectedPricePackage, premiumType: selected, analyticsParams };
  };

  function goOn() {
    if (selected === 'selfCare') {
      if (isActiveSelfcare) navigation.push('PremiumCheckout', checkout(packages.selfCare));
      else navigation.push('PremiumBillingPeriod', { kvPremiumType: 'selfCare' });
    } else if (hasNoChoice) {
      navigation.replace('PremiumCheckout', checkout(packages.guidedCare));
    } else {
      navigation.push('PremiumBillingPeriod', { kvPremiumType: 'guidedCare', analyticsParams: { premiumType: 'guidedCare' } });
    }
  }

  const header = 'TRANSLATION.KV_PREMIUM.CHOOSE_PREMIUM_TYPE.HEADER';
  return (
    <StickyFooterLayout
      testID="kvPremiumChooseTreatment"
      footer={
        <CTAButton
          translationKey="TRANSLATION.CTA_CONTINUE"
          icon="arrow"
          onPress={goOn}
          testID="choose_subscription_type"
          style={styles.button}
        />
      }
    >
      <View style={styles.page}>
        <H3 aria-level={1} translate={header} />
        <Body translate="TRANSLATION.KV_PREMIUM.CHOOSE_PREMIUM_TYPE.BODY" />
        <View role="radiogroup" aria-label={translate(header)} style={styles.plans}>
          <GuidedCareBenefitsCard
            price={inKronor(packages.guidedCare.monthPrice - guidedCare.paidAlready)}
            isAdded={guidedCare.isAdded}
            choice={choiceOf('guidedCare')}
          />
          <SelfCareBenefitsCard price={inKronor(packages.selfCare.monthPrice)} choice={choiceOf('selfCare')} />
        </View>
        <PremiumFaq />
      </View>
    </StickyFooterLayout>
  );
}

const styles = StyleSheet.create({
  page: { ...readingColumn, gap: SpacingScale.md, paddingVertical: SpacingScale.md },
  plans: { gap: SpacingScale.md },
  button: { alignSelf: 'center' },
});
