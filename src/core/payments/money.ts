import type { Coupon } from './coupon';

/** Amounts are kept and compared in öre and cents, and never rounded. */
export const priceMinorToMajorUnit = (amount: number) => amount / 100;

/** If a coupon has both, the amount counts, not the percentage. A price never falls below 0. */
export function getDiscountedPrice(price: number, { amount_off, percent_off }: Pick<Coupon, 'amount_off' | 'percent_off'>): number {
  if (amount_off !== null) return Math.max(0, price - amount_off);
  return percent_off === null ? price : Math.max(0, (price * (100 - percent_off)) / 100);
}
