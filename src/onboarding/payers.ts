import { z } from 'zod';

import { schemaResponseHandler } from '@/core/server/answers';
import type { Api } from '@/core/server/api';
import type { Payer } from '@/core/user/user';

const payerSchema = z.object({
  id: z.number(),
  name: z.string(),
  /** Null for a kind that this version does not know. */
  category: z.union([z.enum(['public_sector', 'private_sector']), z.string().transform(() => null)]),
});
type AnyPayer = z.output<typeof payerSchema>;

const isSupportedPayer = (payer: AnyPayer): payer is Payer => payer.category !== null;

/** The payers that the patient can choose, in the server's order. */
export async function fetchPayers(api: Api): Promise<Payer[]> {
  const payers = await api('payers', { method: 'GET' }, schemaResponseHandler(z.array(payerSchema)));
  return payers.filter(isSupportedPayer);
}

/** Public ones first, then private ones, each by name. */
export const sortPayersByCategory = (payers: readonly Payer[]) =>
  [...payers].sort(
    (a, b) => Number(a.category === 'private_sector') - Number(b.category === 'private_sector') || a.name.localeCompare(b.name),
  );
