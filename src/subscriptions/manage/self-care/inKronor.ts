import { priceMinorToMajorUnit } from '@/core/payments/money';
import { formatPrice } from '@/localisation/formatPrice';

/** An amount in öre as kronor: "199", or with two decimals, "99.50". */
export function inKronor(amount: number): string {
  const kronor = priceMinorToMajorUnit(amount);
  return formatPrice(Number.isInteger(kronor) ? kronor : kronor.toFixed(2));
}
