import { z } from 'zod';

import { schemaResponseHandler } from '@/core/server/answers';
import type { Api } from '@/core/server/api';
import { path } from '@/core/server/path';

const subscription = z.object({ id: z.string() });

/** The newest one, whatever has become of it. */
export async function getFirstSelfcareSubscription(api: Api, status = 'all') {
  const request = { method: 'GET', query: { limit: 1, status } } as const;
  const { data } = await api('stripe/subscriptions', request, schemaResponseHandler(z.object({ data: z.array(subscription) })));
  return data[0];
}

/** Ends it at once, whatever has been paid. */
export const deleteSelfcareSubscription = (api: Api, subscriptionId: string) =>
  api(path`stripe/subscriptions/${subscriptionId}`, { method: 'DELETE' }, schemaResponseHandler(subscription));
