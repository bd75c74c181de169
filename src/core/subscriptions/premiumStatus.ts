import { z } from 'zod';

import { schemaResponseHandler } from '../server/answers';
import type { Api } from '../server/api';
import { path } from '../server/path';

/** Whether the patient must buy a plan before the treatment can go on to another joint. */
export const fetchPremiumStatus = (api: Api, patientId: number) =>
  api(path`patients/${patientId}/premium_status`, { method: 'GET' }, schemaResponseHandler(z.object({ needs_premium: z.boolean() })));
