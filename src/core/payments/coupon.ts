import { z } from 'zod';

export const couponSchema = z.object({
  id: z.string(),
  /** In öre or cents. */
  amount_off: z.number().nullable(),
  created: z.number(),
  currency: z.string().nullable(),
  duration: z.enum(['forever', 'once', 'repeating']),
  duration_in_months: z.number().nullable(),
  livemode: z.boolean(),
  max_redemptions: z.number().nullable(),
  name: z.string().nullable(),
  percent_off: z.number().nullable(),
  valid: z.boolean(),
});
export type Coupon = z.infer<typeof couponSchema>;
