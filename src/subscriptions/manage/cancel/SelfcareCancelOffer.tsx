import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';

import halfPrice from '@/assets/images/subscriptions/promotion-code.svg';
import { useStaysWhileSending } from '@/core/useStaysWhileSending';
import { useApi } from '@/core/server/useApi';
import { useSetStorageValue } from '@/core/storage/hooks';
import { useSelfCareContext } from '@/core/subscriptions/selfCareContext';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Body } from '@/design-system/typography/Body';
import { H3 } from '@/design-system/typography/H3';

import { CancelPage } from './CancelPage';
import type { CancelStack } from './cancelSurvey';
import { OfferPackageCard } from './OfferPackageCard';

/** The id of the coupon, which is set up at the payment provider. */
const coupon = 'GP00_kdu';

/** Offers two months at half the price to a patient who wants to cancel. */
export function SelfcareCancelOffer({ navigation }: NativeStackScreenProps<CancelStack, 'SelfcareCancelOffer'>) {
  const { escalateError } = useApi();
  const { selfCareSubscription, addCouponToSelfCareSubscription } = useSelfCareContext();
  const rememberOffer = useSetStorageValue('HAS_USED_CANCEL_OFFER_COUPON');
  const { whileSending, isSending } = useStaysWhileSending();

  async function accept() {
    if (!selfCareSubscription) return;
    try {
      await whileSending(() => addCouponToSelfCareSubscription(selfCareSubscription.id, coupon));
    } catch (error) {
      escalateError(error);
      return;
    }
    analytics.track(AnalyticEvents.SELFCARE_MANAGEMENT.COUPON_APPLIED, { label: 'self care cancel offer accepted', coupon });
    rememberOffer.mutate(true);
    navigation.reset({ routes: [{ name: 'SelfcareCancelOfferConfirm' }] }); // back must not lead to the offer again
  }

  return (
    <CancelPage
      picture={halfPrice}
      buttons={
        <>
          <CTAButton translationKey="TRANSLATION.PROFILE.SELFCARE.CANCEL_SUBSCRIPTION_OFFER_ACCEPT" onPress={accept} />
          <TextButton
            translate="TRANSLATION.PROFILE.SELFCARE.CANCEL_SUBSCRIPTION_OFFER_DECLINE"
            disabled={isSending}
            onPress={() => navigation.navigate('SelfcareCancelSurveySend')}
          />
        </>
      }
    >
      <H3 aria-level={1} translate="TRANSLATION.PROFILE.SELFCARE.CANCEL_SUBSCRIPTION_OFFER_TITLE" style={styles.text} />
      <Body translate="TRANSLATION.PROFILE.SELFCARE.CANCEL_SUBSCRIPTION_OFFER_BODY" style={styles.text} />
      <OfferPackageCard />
    </CancelPage>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
