import { useApi } from '@/core/server/useApi';
import analytics from '@/core/telemetry/analytics';
import { useStaysWhileSending } from '@/core/useStaysWhileSending';
import { useUser } from '@/core/user/useUser';

import { useKeptDoctor, useReferralContext, type Doctor } from './referralContext';
import { submitDoctorInfo } from './requests';

/** Stores the doctor at the server, and with that ends the flow. */
export function useSubmitDoctor(doctor: Doctor, event: string) {
  const { api, escalateError } = useApi();
  const { onDone } = useReferralContext();
  const { id } = useUser();
  const [, , forget] = useKeptDoctor(doctor);
  const { whileSending, isSending } = useStaysWhileSending();

  async function submit() {
    const { firstName, lastName, phone } = doctor;
    try {
      await whileSending(() => submitDoctorInfo(api, id, firstName, lastName, phone));
      forget();
      analytics.track(event);
      onDone();
    } catch (error) {
      escalateError(error);
    }
  }

  return { submit, isSending };
}
