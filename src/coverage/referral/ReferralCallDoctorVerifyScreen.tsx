import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { TextButton } from '@/design-system/buttons/TextButton';
import { CardPage } from '@/design-system/layout/CardPage';
import { Body } from '@/design-system/typography/Body';
import { H5 } from '@/design-system/typography/H5';

import { DoctorLines } from './DoctorLines';
import { ManualReferralButton } from './ManualReferralButton';
import type { ReferralStack } from './referralContext';
import { useSubmitDoctor } from './useSubmitDoctor';

/** Asks whether the doctor that the server knows is still the right one. */
export function ReferralCallDoctorVerifyScreen({ navigation, route }: NativeStackScreenProps<ReferralStack, '_doctor_verify'>) {
  const { submit, isSending } = useSubmitDoctor(route.params, AnalyticEvents.REFERRAL.VERIFIED_DOCTOR_INFO);

  function edit() {
    analytics.track(AnalyticEvents.REFERRAL.EDIT_DOCTOR_INFO);
    navigation.push('_doctor_info', route.params);
  }

  return (
    <CardPage
      button={
        <>
          <CTAButton translationKey="TRANSLATION.REFERRAL.MANUAL_VERIFY_BUTTON" onPress={submit} />
          <ManualReferralButton />
        </>
      }
    >
      <H5 role="heading" aria-level={2} translate="TRANSLATION.REFERRAL.DOCTOR_INFO_VERIFIED_TITLE" />
      <Body translate="TRANSLATION.REFERRAL.DOCTOR_INFO_VERIFIED_SUBTITLE" />
      <DoctorLines {...route.params} />
      <TextButton translate="TRANSLATION.REFERRAL.EDIT_INFORMATION" disabled={isSending} onPress={edit} />
    </CardPage>
  );
}
