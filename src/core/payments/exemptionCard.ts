import { useQuery, useQueryClient } from '@tanstack/react-query';
import { z } from 'zod';

import { CURRENT_APPOINTMENT_QUERY_KEY } from '../appointments/queries';
import { schemaResponseHandler } from '../server/answers';
import type { Api } from '../server/api';
import { path } from '../server/path';
import { useApi } from '../server/useApi';
import { useUser } from '../user/useUser';

const exemptionCardSchema = z.object({ card_number: z.string(), expiration_date: z.string(), expired: z.boolean() });
/** The card that frees a patient from fees for the rest of a year. */
export type ExemptionCard = z.infer<typeof exemptionCardSchema>;

/** The patient's latest card. One without a number counts as none. */
export const getExemptionCard = (api: Api, patientId: number): Promise<ExemptionCard | null> =>
  api(path`patients/${patientId}/exemption_cards`, { method: 'GET', query: { latest: 'true' } }, async answer => {
    const [latest] = await schemaResponseHandler(z.array(exemptionCardSchema))(answer);
    return latest?.card_number ? latest : null;
  });

const text = z.string().min(1);
const takenCardSchema = exemptionCardSchema.extend({ card_number: text, expiration_date: text });
type NewCard = Pick<ExemptionCard, 'card_number' | 'expiration_date'>;
export const setExemptionCard = (api: Api, patientId: number, card: NewCard) =>
  api(path`patients/${patientId}/exemption_cards`, { method: 'POST', body: card }, schemaResponseHandler(takenCardSchema));

const queryKey = (patientId: number) => ['exemptionCard', patientId];

/** The patient's latest exemption card, or null. */
export function useExemptionCard(options: { enabled?: boolean } = {}) {
  const { api } = useApi();
  const { id } = useUser();
  return useQuery({ queryKey: queryKey(id), queryFn: () => getExemptionCard(api, id), ...options });
}

/** Saves an exemption card, which then counts for all appointments to come. Returns whether the service has accepted it. */
export function useUpdateExemptionCard() {
  const { api, escalateError } = useApi();
  const { id } = useUser();
  const queryClient = useQueryClient();

  return async (cardNumber: string, expirationDate: string) => {
    try {
      const card = await setExemptionCard(api, id, { card_number: cardNumber, expiration_date: expirationDate });
      queryClient.setQueryData(queryKey(id), card);
    } catch (error) {
      escalateError(error, null); // the form tells the patient
      void queryClient.invalidateQueries({ queryKey: queryKey(id) }); // the service may have taken the card, and only its answer was lost
      return false;
    } finally {
      void queryClient.invalidateQueries({ queryKey: [CURRENT_APPOINTMENT_QUERY_KEY] });
    }
    return true;
  };
}
