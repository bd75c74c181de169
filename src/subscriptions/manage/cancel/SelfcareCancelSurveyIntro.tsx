import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';

import paidUntil from '@/assets/images/onboarding/call-later.svg';
import { useGetStorageValue } from '@/core/storage/hooks';
import { useSelfCareContext } from '@/core/subscriptions/selfCareContext';
import { hasGuidedCare, isRunning } from '@/core/subscriptions/subscription';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { TextButton } from '@/design-system/buttons/TextButton';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H3 } from '@/design-system/typography/H3';
import { useDates } from '@/localisation/useDates';

import { CancelPage } from './CancelPage';
import { useCancelSurvey, type CancelStack } from './cancelSurvey';

/** Asks whether the plan is to end, and says until when it can be used then. */
export function SelfcareCancelSurveyIntro({ navigation }: NativeStackScreenProps<CancelStack, 'SelfcareCancelSurveyIntro'>) {
  const { onClose } = useCancelSurvey();
  const { selfCareSubscription: subscription } = useSelfCareContext();
  const { data: hasUsedOffer } = useGetStorageValue('HAS_USED_CANCEL_OFFER_COUPON');
  const { unixLocalizedDateFormatCompact } = useDates();

  const interval = subscription?.interval ?? '';
  const date = subscription ? unixLocalizedDateFormatCompact(subscription.current_period_end) : '';
  // Not to patients who owe: the lower price would not count for that invoice.
  const isOffered = subscription && isRunning(subscription) && interval === 'month' && !hasUsedOffer && !hasGuidedCare(subscription);

  return (
    <CancelPage
      header={<CloseButton onPress={onClose} style={styles.close} />}
      picture={paidUntil}
      buttons={
        <>
          <CTAButton
            translationKey="TRANSLATION.PROFILE.SELFCARE.CANCEL_SUBSCRIPTION_CONTINUE"
            onPress={() => navigation.navigate(isOffered ? 'SelfcareCancelOffer' : 'SelfcareCancelSurveySend')}
          />
          <TextButton translate="TRANSLATION.PROFILE.SELFCARE.CANCEL_SUBSCRIPTION_BACK" onPress={onClose} />
        </>
      }
    >
      <H3 aria-level={1} translate="TRANSLATION.PROFILE.SELFCARE.CANCEL_SUBSCRIPTION_TITLE" style={styles.text} />
      <Body translate="TRANSLATION.PROFILE.SELFCARE.CANCEL_SUBSCRIPTION_BODY" translateParams={{ interval, date }} style={styles.text} />
    </CancelPage>
  );
}

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end', margin: SpacingScale.sm },
  text: { textAlign: 'center' },
});
