import { z } from 'zod';

import { assertSuccess, parseJSON, StatusCode } from '../server/answers';
import type { Api } from '../server/api';
import { ApiError, UnexpectedStatus } from '../server/errors';
import { plainEntry } from '../validation/plainEntry';
import { couponSchema } from './coupon';

export const promotionCodeSchema = z.object({
  /** For buying and changing a subscription. Only the preview of an invoice takes the coupon's id. */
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

/** The code does not exist or has expired. Without it the same request may succeed. */
export class UnknownPromotionCode extends ApiError {
  constructor() {
    super('UnknownPromotionCode', true);
  }
}

/** Throws `UnknownPromotionCode` when a request with a code is refused: the code may have expired after the patient entered it. */
export async function withCode<T>(code: string | undefined, request: Promise<T>): Promise<T> {
  try {
    return await request;
  } catch (error) {
    if (code && error instanceof UnexpectedStatus && [400, 404, 422].includes(error.status)) throw new UnknownPromotionCode();
    throw error;
  }
}

/** Looks up a code that the patient has typed. */
export const getCoupon = (api: Api, code: string): Promise<PromotionCode> =>
  api('stripe/promotion_codes/show', { method: 'GET', query: { code: plainEntry(code) } }, async answer => {
    if (answer.status === StatusCode.NotFound) throw new UnknownPromotionCode();
    const promo = await parseJSON(answer, promotionCodeSchema, assertSuccess);
    // Otherwise an expired code would be refused only with the purchase.
    if (!promo.active || !promo.coupon.valid) throw new UnknownPromotionCode();
    return promo;
  });
