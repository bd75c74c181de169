import { clientConfirmPayment, clientHandleCardAction } from '@/core/payments/cardSteps';
import { getOpenInvoice, type Invoice } from '@/core/payments/invoices';
import { withCode, type PromotionCode } from '@/core/payments/promotionCode';
import { saveCreditCardInfo } from '@/core/payments/saveCreditCardInfo';
import type { Api } from '@/core/server/api';
import { changeKvPremiumSubscription } from '@/core/subscriptions/purchaseRequests';
import { getSelfcareSubscription } from '@/core/subscriptions/requests';
import type { SelfCareSubscription } from '@/core/subscriptions/subscription';
import type { User } from '@/core/user/user';

export interface Purchase {
  api: Api;
  user: User;
  priceId: string;
  promo?: PromotionCode;
  /** The saved card. Without one the card in the mounted card field pays. */
  currentPaymentMethodId?: string;
}

/** Pays an invoice that waits for the bank or for a card: the saved one, else that in the mounted card field. */
async function settle({ payment_intent: payment }: Invoice, savedCardId?: string) {
  if (payment?.status === 'requires_action') await clientHandleCardAction(payment.client_secret);
  if (payment?.status === 'requires_payment_method') await clientConfirmPayment(payment.client_secret, savedCardId);
}

/** What is still to be paid for the price at which the subscription runs already. */
export const getOwedInvoice = async (api: Api, running: SelfCareSubscription | undefined, priceId: string) =>
  running?.priceId === priceId ? getOpenInvoice(api, running.id) : null;

/**
 * Pays what is still owed for the price that the subscription runs at. Gives whether that was all: a price that runs and is paid was
 * chosen before, and only the answer was lost.
 */
export async function settlePrice(running: SelfCareSubscription | undefined, { api, priceId, promo, currentPaymentMethodId }: Purchase) {
  if (running?.priceId !== priceId) return false;
  const invoice = await getOwedInvoice(api, running, priceId);
  if (!invoice) return !running.cancel_at_period_end && !promo;
  await settle(invoice, currentPaymentMethodId);
  return true;
}

/**
 * Gives the running subscription another price, and pays the difference. One that has the price already, but is not paid, is not
 * changed again: a second change would cost nothing and leave the first unpaid. A typed card is saved first, since the change charges
 * the saved one.
 */
export async function upgradeSubscription(purchase: Purchase, onChanged?: () => void) {
  const { api, user, priceId, promo } = purchase;
  const [running] = await getSelfcareSubscription(api);
  const currentPaymentMethodId = purchase.currentPaymentMethodId ?? (await saveCreditCardInfo(api));
  if (await settlePrice(running, { ...purchase, currentPaymentMethodId })) return;
  const changed = await withCode(promo?.id, changeKvPremiumSubscription({ api, priceId, patientId: user.id, couponId: promo?.id }));
  onChanged?.();
  await settle(changed.latest_invoice, currentPaymentMethodId);
}
