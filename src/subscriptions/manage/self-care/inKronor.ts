import { priceMinorToMajorUnit } from '@/core/payments/money';
import { formatPrice } from '@/localisation/formatPrice';

/** An amount in öre as patients read it: "199", but "99.50", as it stands below others of its kind. */
export function inKronor(amount: number): string {
  const kronor = priceMinorToMajorUnit(amount);
  return formatPrice(Number.isInteger(kronor) ? kronor : kronor.toFixed(2));
}
