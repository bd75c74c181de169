import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import { AnalyticEvents } from '@/core/telemetry/analytics';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { TextButton } from '@/design-system/buttons/TextButton';
import { CardPage } from '@/design-system/layout/CardPage';
import { Body } from '@/design-system/typography/Body';
import { H5 } from '@/design-system/typography/H5';

import { AnimatingCheckmark } from './AnimatingCheckmark';
import { DoctorLines } from './DoctorLines';
import type { ReferralStack } from './referralContext';
import { useSubmitDoctor } from './useSubmitDoctor';

/** Shows what has been typed once more before it is sent. */
export function ReferralCallDoctorInfoConfirmScreen({ navigation, route }: NativeStackScreenProps<ReferralStack, '_doctor_info_confirm'>) {
  const { submit, isSending } = useSubmitDoctor(route.params, AnalyticEvents.REFERRAL.DOCTOR_INFO_SUBMIT);
  return (
    <CardPage button={<CTAButton translationKey="TRANSLATION.REFERRAL.DOCTOR_INFO_SUBMIT" onPress={submit} />}>
      <AnimatingCheckmark />
      <H5 role="heading" aria-level={1} translate="TRANSLATION.REFERRAL.DOCTOR_INFO_SUBMITTED_TITLE" />
      <Body translate="TRANSLATION.REFERRAL.DOCTOR_INFO_SUBMITTED_INFO" />
      <DoctorLines {...route.params} />
      <TextButton translate="TRANSLATION.REFERRAL.EDIT_INFORMATION" disabled={isSending} onPress={() => navigation.goBack()} />
    </CardPage>
  );
}
