export interface Recurring {
  interval: 'day' | 'week' | 'month' | 'year';
  interval_count?: number;
}
export interface Price {
  id: string;
  currency: string;
  unit_amount: number;
  recurring: Recurring | null;
  product: { metadata: { selfcare?: 'true'; premium_type?: 'guided_care'; type?: 'pt_on_demand' } };
}
const price = (id: string, unit_amount: number, recurring: Recurring | null, metadata: Price['product']['metadata']): Price => ({
  id,
  currency: 'sek',
  unit_amount,
  recurring,
  product: { metadata },
});

export const prices: Price[] = [
  price('price_selfcare_month', 19_900, { interval: 'month', interval_count: 1 }, { selfcare: 'true' }),
  price('price_selfcare_year', 179_100, { interval: 'year', interval_count: 1 }, { selfcare: 'true' }),
  price('price_guided_month', 39_900, { interval: 'month', interval_count: 1 }, { premium_type: 'guided_care' }),
  price('price_guided_year', 359_000, { interval: 'year', interval_count: 1 }, { premium_type: 'guided_care' }),
  price('price_consultation', 39_500, null, { type: 'pt_on_demand' }),
];

export interface Coupon {
  id: string;
  amount_off: number | null;
  created: number;
  currency: string | null;
  duration: 'forever' | 'once' | 'repeating';
  duration_in_months: number | null;
  livemode: boolean;
  max_redemptions: number | null;
  name: string | null;
  percent_off: number | null;
  valid: boolean;
}
const coupon = (id: string, more: Partial<Coupon>): Coupon => ({
  id,
  amount_off: null,
  created: 1_700_000_000,
  currency: more.amount_off ? 'sek' : null,
  duration: 'once',
  duration_in_months: null,
  livemode: false,
  max_redemptions: null,
  name: id,
  percent_off: null,
  valid: true,
  ...more,
});
export const coupons = [
  coupon('GP00_kdu', { percent_off: 50, duration: 'repeating', duration_in_months: 2 }),
  coupon('coupon_twenty', { percent_off: 20, duration: 'repeating', duration_in_months: 3 }),
  coupon('coupon_fifty', { amount_off: 5000 }),
  coupon('coupon_free', { percent_off: 100 }),
];

const promotion = (code: string, couponId: string) => {
  const found = coupons.find(one => one.id === couponId);
  if (!found) throw new Error(`no coupon ${couponId}`);
  const id = `promo_${code.toLowerCase()}`;
  return { id, active: true, code, created: found.created, livemode: false, max_redemptions: null, expires_at: null, coupon: found };
};
export const promotionCodes = [
  promotion('TWENTY', 'coupon_twenty'),
  promotion('FIFTY', 'coupon_fifty'),
  promotion('FREE', 'coupon_free'),
  { ...promotion('ENDED', 'coupon_fifty'), active: false },
];
