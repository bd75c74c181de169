import { z } from 'zod';

import { AssertStatus, schemaResponseHandler } from '@/core/server/answers';
import type { Api } from '@/core/server/api';
import { path } from '@/core/server/path';

/** The server's calls that move a test patient along faster than real time. */
const post = (api: Api, address: string) => api(address, { method: 'POST' }, AssertStatus.NoContent, 'qa');

export const completeCurrentWeek = (api: Api) => post(api, 'treatment/complete_week');
export const dischargeToPreSelfcare = (api: Api, patientId: number) => post(api, path`patients/${patientId}/schedule_selfcare_activation`);
export const dischargeToSelfcare = (api: Api, patientId: number) => post(api, path`patients/${patientId}/discharge_to_selfcare`);
export const consumeAllCareEvents = (api: Api, patientId: number) => post(api, path`patients/${patientId}/consume_all_care_events`);
export const moveToExplore = (api: Api, patientId: number) => post(api, path`patients/${patientId}/move_to_explore`);
export const triggerReferralCreation = (api: Api, patientId: number) => post(api, path`patients/${patientId}/create_medical_referral`);

const patientFeatureFlag = z.enum(['GUIDED_CARE_ENABLED', 'TREATMENT_SWITCHING_ENABLED', 'CUSTOM_TREATMENT_FORCED']);

/** Switches a flag on for this patient alone. */
export const setFeatureflag = (api: Api, patientId: number, feature_flag: z.output<typeof patientFeatureFlag>) =>
  api(
    path`patients/${patientId}/change_feature_flag`,
    { method: 'POST', body: { feature_flag } },
    schemaResponseHandler(z.object({ feature_flags: z.array(patientFeatureFlag) })),
    'qa',
  );

/** The app starts anew after either of the next two, whatever the server answered. */
const anyAnswer = () => undefined;
export const travelDays = (api: Api, days: number) =>
  api('treatment/time_travel_within_current_week', { method: 'POST', body: { days } }, anyAnswer, 'qa');
export const travelWeek = (api: Api) => api('treatment/complete_week', { method: 'POST' }, anyAnswer, 'qa');
