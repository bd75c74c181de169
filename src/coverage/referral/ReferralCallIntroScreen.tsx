import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef } from 'react';

import { useClosing } from '@/core/navigation/useClosing';
import { useApi } from '@/core/server/useApi';
import { useUser } from '@/core/user/useUser';
import { useWhileOpen } from '@/core/useWhileOpen';
import { ActivityIntroPage } from '@/design-system/activity-headers/ActivityIntroPage';
import { CTAButton } from '@/design-system/buttons/CTAButton';

import { useKeptDoctor, type ReferralStack } from './referralContext';
import { fetchUSDoctorContactInfo, isCompleteUsDoctorContactInfo } from './requests';

/** Why a referral is needed. The server says whether it knows the doctor already. */
export function ReferralCallIntroScreen({ navigation }: NativeStackScreenProps<ReferralStack, '_intro'>) {
  const { api, escalateError } = useApi();
  const { id } = useUser();
  const whileOpen = useWhileOpen();
  const [, , forget] = useKeptDoctor();
  const isStored = useRef(false);
  useClosing(() => isStored.current && forget()); // this page lies below all others, and closes with the whole flow

  async function goOn() {
    try {
      const contact = await whileOpen(fetchUSDoctorContactInfo(api, id));
      if (contact === undefined) return;
      if (contact && isCompleteUsDoctorContactInfo(contact)) {
        isStored.current = true;
        const { first_name: firstName, last_name: lastName, phone_number: phone } = contact;
        navigation.push('_doctor_verify', { firstName, lastName, phone });
      } else navigation.push('_doctor_info');
    } catch (error) {
      escalateError(error);
    }
  }

  return (
    <ActivityIntroPage
      activityType="book_medical_referral_meeting"
      heading="TRANSLATION.REFERRAL.INTRO_TITLE"
      body="TRANSLATION.REFERRAL.INTRO_ABOUT_SIMPLIFIED"
    >
      <CTAButton translationKey="TRANSLATION.REFERRAL.CONTINUE" icon="arrow" onPress={goOn} />
    </ActivityIntroPage>
  );
}
