import { skipToken, useQuery } from '@tanstack/react-query';
import { z } from 'zod';

import { useActivities } from '../activities/activitiesContext';
import { schemaResponseHandler } from '../server/answers';
import type { Api } from '../server/api';
import { path } from '../server/path';
import { useApi } from '../server/useApi';
import { useUser } from '../user/useUser';
import { priceMinorToMajorUnit } from './money';

const patientFeeSchema = z.object({ payment_details: z.object({ patient_fee: z.object({ cents: z.number() }) }) });

/** In kronor; null when there is none. */
const getPatientFee = (api: Api, patientId: number, activityId: number) =>
  api(path`patients/${patientId}/activities/${activityId}`, { method: 'GET' }, async answer => {
    const { payment_details: details } = await schemaResponseHandler(patientFeeSchema)(answer);
    return priceMinorToMajorUnit(details.patient_fee.cents) || null;
  });

/** What each consultation costs the patient. Only the activity that asks how to pay it knows the amount. */
export function usePatientFee() {
  const { api } = useApi();
  const { id } = useUser();
  const { currentActivities } = useActivities();
  const activity = currentActivities?.activities.find(({ type }) => type === 'payment_details');
  return useQuery({
    queryKey: ['patientFee', id, activity?.id],
    queryFn: activity ? () => getPatientFee(api, id, activity.id) : skipToken,
  });
}
