import { formatPrice } from '@/localisation/formatPrice';

import type { Coupon } from './coupon';

/** Amounts are kept and compared in öre and cents, and never rounded. */
export const priceMinorToMajorUnit = (amount: number) => amount / 100;

/** An amount in öre as kronor: "199", or with two decimals, "99.50". */
export function inKronor(amount: number): string {
  const kronor = priceMinorToMajorUnit(amount);
  return formatPrice(Number.isInteger(kronor) ? kronor : kronor.toFixed(2));
}

/** If a coupon has both, the amount counts, not the percentage. A price never falls below 0. */
export function getDiscountedPrice(price: number, { amount_off, percent_off }: Pick<Coupon, 'amount_off' | 'percent_off'>): number {
  if (amount_off !== null) return Math.max(0, price - amount_off);
  return percent_off === null ? price : Math.max(0, (price * (100 - percent_off)) / 100);
}
