import { clientConfirmPayment } from '@/core/payments/cardSteps';
import { getOpenInvoice, isToPay, type Invoice } from '@/core/payments/invoices';
import { withCode, type PromotionCode } from '@/core/payments/promotionCode';
import { saveCreditCardInfo } from '@/core/payments/saveCreditCardInfo';
import type { Api } from '@/core/server/api';
import { changeKvPremiumSubscription } from '@/core/subscriptions/purchaseRequests';
import { getSelfcareSubscription } from '@/core/subscriptions/requests';
import { isRunning, type SelfCareSubscription } from '@/core/subscriptions/subscription';
import type { User } from '@/core/user/user';

export interface Purchase {
  api: Api;
  user: User;
  priceId: string;
  promo?: PromotionCode;
  /** The saved card. Without one the card in the mounted card field pays. */
  currentPaymentMethodId?: string;
}

/** Pays what is still to be paid with the saved card, else with that in the mounted card field. */
async function settle({ payment_intent: payment }: Pick<Invoice, 'payment_intent'>, savedCardId?: string) {
  if (payment && isToPay(payment)) await clientConfirmPayment(payment.client_secret, savedCardId);
}

type Owed = Pick<Invoice, 'total' | 'lines' | 'payment_intent'>;

/**
 * What is still to be paid if the subscription has this price already, as after a change whose answer was lost: nothing, if that was paid.
 * Null if the price is still to be changed.
 */
export async function getOwed(
  api: Api,
  running: SelfCareSubscription | undefined,
  { priceId, coupon }: { priceId: string; coupon?: string },
): Promise<Owed | null> {
  if (running?.priceId !== priceId) return null;
  const invoice = await getOpenInvoice(api, running.id);
  if (invoice) return invoice;
  if (!isRunning(running) || running.cancel_at_period_end || (coupon && running.discount?.coupon.id !== coupon)) return null;
  const period = { start: running.current_period_start, end: running.current_period_end };
  return { total: 0, lines: { data: [{ period }] }, payment_intent: null };
}

/** Pays what is still owed if the subscription has this price already, and returns it. Undefined if the price is still to be changed. */
export async function settlePrice(running: SelfCareSubscription | undefined, { api, priceId, promo, currentPaymentMethodId }: Purchase) {
  const owed = await getOwed(api, running, { priceId, coupon: promo?.coupon.id });
  if (!owed) return undefined;
  await settle(owed, currentPaymentMethodId);
  return running;
}

/**
 * Changes the running subscription to another price, pays the difference, and returns it. If an earlier try has changed it, this only pays:
 * a second change would cost nothing and leave the first unpaid. A typed card is saved first, since it pays the next periods, too.
 */
export async function upgradeSubscription(purchase: Purchase, onChanged?: () => void): Promise<SelfCareSubscription> {
  const { api, user, priceId, promo } = purchase;
  const [running] = await getSelfcareSubscription(api);
  const currentPaymentMethodId = purchase.currentPaymentMethodId ?? (await saveCreditCardInfo(api));
  const settled = await settlePrice(running, { ...purchase, currentPaymentMethodId });
  if (settled) return settled;
  const changed = await withCode(promo?.id, changeKvPremiumSubscription({ api, priceId, patientId: user.id, couponId: promo?.id }));
  onChanged?.();
  await settle(changed.latest_invoice, currentPaymentMethodId);
  return changed;
}
