import { z } from 'zod';

import { assertSuccess, parseJSON, StatusCode } from '../server/answers';
import type { Api } from '../server/api';
import { ApiError, UnexpectedStatus } from '../server/errors';
import { plainEntry } from '../validation/plainEntry';
import { couponSchema } from './coupon';

export const promotionCodeSchema = z.object({
  /** Subscriptions are given this id; only the look-up of the invoice to come takes the coupon's. */
  id: z.string(),
  active: z.boolean(),
  code: z.string(),
  created: z.number(),
  livemode: z.boolean(),
  max_redemptions: z.number().nullable(),
  expires_at: z.number().nullable(),
  coupon: couponSchema,
});
export type PromotionCode = z.infer<typeof promotionCodeSchema>;

/** Without the code, or with another, the same may succeed. */
export class UnknownPromotionCode extends ApiError {
  constructor() {
    super('UnknownPromotionCode', true);
  }
}

/** A code can run out after it was redeemed. What is asked with it is refused then, for as long as it is held. */
export async function withCode<T>(code: string | undefined, request: Promise<T>): Promise<T> {
  try {
    return await request;
  } catch (error) {
    if (code && error instanceof UnexpectedStatus && [400, 404, 422].includes(error.status)) throw new UnknownPromotionCode();
    throw error;
  }
}

/** What a code that the patient typed is good for. */
export const getCoupon = (api: Api, code: string): Promise<PromotionCode> =>
  api('stripe/promotion_codes/show', { method: 'GET', query: { code: plainEntry(code) } }, async answer => {
    if (answer.status === StatusCode.NotFound) throw new UnknownPromotionCode();
    const promo = await parseJSON(answer, promotionCodeSchema, assertSuccess);
    // One that has run out would be refused with the purchase.
    if (!promo.active || !promo.coupon.valid) throw new UnknownPromotionCode();
    return promo;
  });
