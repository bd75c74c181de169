import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import guidedCare from '@/assets/images/guided/slide-physio.svg';
import { inKronor } from '@/core/payments/money';
import { useSelfCareContext } from '@/core/subscriptions/selfCareContext';
import { usePlanPrices } from '@/core/subscriptions/usePlanPrices';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { LoadingView } from '@/design-system/content/LoadingView';
import { LoadFailed } from '@/design-system/layout/LoadFailed';
import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H3 } from '@/design-system/typography/H3';

import { canChangeInterval } from './canChangeInterval';
import { GuidedCareBenefitsCard } from './parts/GuidedCareBenefitsCard';
import { PremiumFaq } from './parts/PremiumFaq';
import type { PremiumStack } from './premiumStack';

/** Offers the plan with the physiotherapist in the chat. */
export function GuidedCareAboutScreen({ navigation, route }: NativeStackScreenProps<PremiumStack, 'GuidedCareAbout'>) {
  const location = route.params?.location;
  const { selfCareSubscription } = useSelfCareContext();
  const { data: prices, isError, refetch, isAdded, paidAlready } = usePlanPrices('guidedCare');

  if (isError) return <LoadFailed onRetry={refetch} />;
  if (!prices) return <LoadingView loading />;
  const { year } = prices;

  function goOn() {
    const analyticsParams = { premiumType: 'guidedCare', location };
    if (!selfCareSubscription || canChangeInterval(selfCareSubscription)) {
      return navigation.push('PremiumBillingPeriod', { kvPremiumType: 'guidedCare', location, analyticsParams });
    }
    navigation.push('PremiumCheckout', {
      selectedPricePackage: year,
      premiumType: 'guidedCare',
      location,
      analyticsParams: { billing_period: year.interval, ...analyticsParams },
    });
  }

  return (
    <StickyFooterLayout
      footer={
        <CTAButton
          translationKey="TRANSLATION.KV_PREMIUM.ACTIVITY.ABOUT.CONTINUE_BUTTON"
          icon="arrow"
          onPress={goOn}
          style={styles.button}
        />
      }
    >
      <View style={styles.page}>
        <Image source={guidedCare} contentFit="contain" aria-hidden style={styles.picture} />
        <H3 aria-level={1} translate="TRANSLATION.GUIDED_CARE.ABOUT.HEADING" style={styles.centred} />
        <Body translate="TRANSLATION.GUIDED_CARE.ABOUT.BODY" style={styles.centred} />
        <GuidedCareBenefitsCard price={inKronor(year.monthPrice - paidAlready)} isAdded={isAdded} />
        <PremiumFaq />
      </View>
    </StickyFooterLayout>
  );
}

const styles = StyleSheet.create({
  page: { ...readingColumn, gap: SpacingScale.md, paddingBottom: SpacingScale.md },
  picture: { alignSelf: 'center', width: 240, height: 180 },
  centred: { textAlign: 'center' },
  button: { alignSelf: 'center' },
});
