import { z } from 'zod';

import { schemaResponseHandler } from '@/core/server/answers';
import type { Api } from '@/core/server/api';
import { path } from '@/core/server/path';

const dropInCallStatusSchema = z.object({
  drop_in_call_feature_enabled: z.boolean(),
  /** Whether a physiotherapist could call right now. */
  drop_in_call_available: z.boolean(),
  session: z
    .object({
      created_at: z.string(),
      id: z.number(),
      patient_id: z.number(),
      state: z.enum(['claimed', 'in_review', 'completed', 'canceled']),
    })
    .nullable(),
});
export type DropInCallStatus = z.output<typeof dropInCallStatusSchema>;
export type DropInCallState = NonNullable<DropInCallStatus['session']>['state'];

/** The offer of a first call right away, and how far the patient's own such call has come. */
export const getDropInCallStatus = (api: Api, patientId: number) =>
  api(
    path`patients/${patientId}/drop_in_call_status_push`,
    { method: 'GET', query: { purpose: 'kick_off' } },
    schemaResponseHandler(dropInCallStatusSchema),
  );
