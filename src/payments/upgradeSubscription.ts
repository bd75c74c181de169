import { clientConfirmPayment, clientHandleCardAction } from '@/core/payments/cardSteps';
import { getOpenInvoice, type Invoice } from '@/core/payments/invoices';
import { withCode, type PromotionCode } from '@/core/payments/promotionCode';
import type { Api } from '@/core/server/api';
import { changeKvPremiumSubscription } from '@/core/subscriptions/purchaseRequests';
import { getSelfcareSubscription } from '@/core/subscriptions/requests';
import type { SelfCareSubscription } from '@/core/subscriptions/subscription';
import { reportError } from '@/core/telemetry/trace';
import type { User } from '@/core/user/user';
import { openUrl } from '@/design-system/links/linking';

export interface Purchase {
  api: Api;
  user: User;
  priceId: string;
  promo?: PromotionCode;
  /** The saved card. */
  currentPaymentMethodId?: string;
}

/** Pays an invoice that waits for the bank or for a card. Without a saved card its own page opens, and it stays on offer. */
async function settle({ payment_intent: payment, hosted_invoice_url: page }: Invoice, savedCardId?: string) {
  if (payment?.status === 'requires_action') await clientHandleCardAction(payment.client_secret);
  if (payment?.status !== 'requires_payment_method') return;
  if (savedCardId) await clientConfirmPayment(payment.client_secret, savedCardId);
  else if (page) openUrl(page).catch((error: unknown) => reportError(error, 'warn'));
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
 * changed again: a second change would cost nothing and leave the first unpaid.
 */
export async function upgradeSubscription(purchase: Purchase, onChanged?: () => void) {
  const { api, user, priceId, promo, currentPaymentMethodId } = purchase;
  const [running] = await getSelfcareSubscription(api);
  if (await settlePrice(running, purchase)) return;
  const changed = await withCode(promo?.id, changeKvPremiumSubscription({ api, priceId, patientId: user.id, couponId: promo?.id }));
  onChanged?.();
  await settle(changed.latest_invoice, currentPaymentMethodId);
}
