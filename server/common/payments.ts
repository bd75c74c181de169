import { randomUUID } from 'node:crypto';

import { type Coupon, type Price, prices, type Recurring } from '../data/prices.ts';
import type { Account } from './account.ts';
import { addMessage } from './messages.ts';
import { finishOpen } from './plan.ts';
import { invalid } from './refusal.ts';

type IntentStatus = 'requires_payment_method' | 'requires_confirmation' | 'requires_action' | 'canceled' | 'succeeded';
type SubscriptionStatus = 'incomplete' | 'incomplete_expired' | 'active' | 'past_due' | 'canceled';
export type CardOutcome = 'accepted' | 'bank' | 'generic_decline' | 'insufficient_funds';

export interface PaymentMethod {
  id: string;
  outcome: CardOutcome;
  card: { brand: string; exp_month: number; exp_year: number; last4: string };
}
export interface Intent {
  id: string;
  secret: string;
  status: IntentStatus;
  method: string | null;
  /** What the payment buys; nothing when only a card is saved. */
  pays: { invoice: string } | 'consultation' | null;
}
export interface Subscription {
  id: string;
  status: SubscriptionStatus;
  current_period_start: number;
  current_period_end: number;
  cancel_at_period_end: boolean;
  discount: (Record<string, unknown> & { coupon: Coupon }) | null;
  items: {
    data: {
      id: string;
      price: { id: string; unit_amount: number; metadata: { premium_type?: 'guided_care' }; recurring: Recurring | null };
    }[];
  };
}
export interface Invoice {
  id: string;
  status: 'open' | 'paid' | 'void';
  total: number;
  subtotal: number;
  created: number;
  subscription: string | null;
  period: { start: number; end: number };
  intent: string | null;
}
export interface Payments {
  methods: PaymentMethod[];
  intents: Intent[];
  subscriptions: Subscription[];
  invoices: Invoice[];
  exemptionCard: ExemptionCard | null;
  /** Successful answers by call and idempotency key. */
  answers: Map<string, { body: string; answer: string }>;
}
export interface ExemptionCard {
  id: number;
  created_at: string;
  expiration_date: string;
  card_number: string;
  expired: boolean;
  image: { url: string | null };
  social_security: string | null;
}

export const emptyPayments = (): Payments => ({
  methods: [],
  intents: [],
  subscriptions: [],
  invoices: [],
  exemptionCard: null,
  answers: new Map(),
});

export const unixNow = () => Math.floor(Date.now() / 1000);
const id = (kind: string) => `${kind}_${randomUUID().replaceAll('-', '')}`;
export const currentSubscription = ({ payments }: Account): Subscription | undefined => payments.subscriptions[0];

export function priceOf(priceId: string): Price {
  const price = prices.find(one => one.id === priceId);
  if (!price) throw invalid('the price is unknown');
  return price;
}
export const afterCoupon = (amount: number, coupon: Coupon | undefined) =>
  Math.max(0, Math.round(amount * (1 - (coupon?.percent_off ?? 0) / 100)) - (coupon?.amount_off ?? 0));

/** The part of a period's price that falls on the days still to come. */
export const restOf = (amount: number, { start, end }: Invoice['period']) => (amount * Math.max(0, end - unixNow())) / (end - start);

export function newIntent({ payments }: Account, pays: Intent['pays']): Intent {
  const intentId = id(pays ? 'pi' : 'seti');
  const intent: Intent = {
    id: intentId,
    secret: `${intentId}_secret_${randomUUID()}`,
    status: 'requires_payment_method',
    method: null,
    pays,
  };
  payments.intents.push(intent);
  return intent;
}

export const periodEnd = ({ recurring }: Price, start: number) => start + (recurring?.interval === 'year' ? 365 : 30) * 86_400;
export const itemsOf = (price: Price): Subscription['items'] => {
  const { premium_type } = price.product.metadata;
  const { id: priceId, unit_amount, recurring } = price;
  return { data: [{ id: id('si'), price: { id: priceId, unit_amount, metadata: premium_type ? { premium_type } : {}, recurring } }] };
};
export const discountOf = (account: Account, subscription: string, coupon: Coupon) => ({
  id: id('di'),
  checkout_session: null,
  coupon,
  customer: account.user.patient_profile.stripe_customer_id ?? '',
  end: coupon.duration_in_months ? unixNow() + coupon.duration_in_months * 30 * 86_400 : null,
  invoice: null,
  invoice_item: null,
  promotion_code: null,
  start: unixNow(),
  subscription,
});

export function addSubscription(account: Account, price: Price, coupon?: Coupon, start = unixNow()): Subscription {
  const subscription: Subscription = {
    id: id('sub'),
    status: 'incomplete',
    current_period_start: start,
    current_period_end: periodEnd(price, start),
    cancel_at_period_end: false,
    discount: null,
    items: itemsOf(price),
  };
  if (coupon) subscription.discount = discountOf(account, subscription.id, coupon);
  account.payments.subscriptions.unshift(subscription);
  const profile = account.user.patient_profile;
  profile.stripe_customer_id ??= id('cus');
  profile.stripe_subscription_id = subscription.id;
  profile.stripe_subscription_status = 'incomplete';
  return subscription;
}

export function addInvoice(account: Account, subscription: Subscription, total: number, subtotal = total, created = unixNow()): Invoice {
  const invoice: Invoice = {
    id: id('in'),
    status: total === 0 ? 'paid' : 'open',
    total,
    subtotal,
    created,
    subscription: subscription.id,
    period: { start: subscription.current_period_start, end: subscription.current_period_end },
    intent: null,
  };
  if (total > 0) {
    const intent = newIntent(account, { invoice: invoice.id });
    const [card] = account.payments.methods;
    if (card) Object.assign(intent, { status: 'requires_confirmation', method: card.id }); // nothing is taken before the app confirms it
    invoice.intent = intent.id;
  }
  account.payments.invoices.unshift(invoice);
  return invoice;
}

/** Copies the state of the subscription to the patient's record. Once it is paid, this unlocks what it pays for. */
export function showStatus(account: Account, newId: () => number) {
  const subscription = currentSubscription(account);
  const profile = account.user.patient_profile;
  profile.stripe_subscription_status = subscription?.status ?? null;
  if (subscription?.status !== 'active') return;
  profile.in_self_care = true;
  finishOpen(account, 'self_care_activation');
  if (profile.country === 'Sweden') finishOpen(account, 'update_payment_method');
  if (subscription.items.data[0]?.price.metadata.premium_type !== 'guided_care') return;
  profile.messages_disabled = false;
  if (!account.messages.some(message => message.type === 'guided_care_started')) addMessage(account, newId, 'guided_care_started');
}

export function payInvoice(account: Account, invoice: Invoice, newId: () => number) {
  invoice.status = 'paid';
  const intent = account.payments.intents.find(one => one.id === invoice.intent);
  if (intent) intent.status = 'succeeded';
  const subscription = account.payments.subscriptions.find(one => one.id === invoice.subscription);
  if (!subscription || subscription.status === 'canceled') return;
  subscription.status = 'active';
  // The service hears of a payment only when the provider tells it.
  account.later.push({ since: Date.now(), happens: () => showStatus(account, newId) });
}

function succeed(account: Account, intent: Intent, newId: () => number) {
  if (intent.status === 'succeeded') return;
  intent.status = 'succeeded';
  if (intent.pays === 'consultation') {
    const openChat = () => {
      Object.assign(account.user.patient_profile, { pt_on_demand_enabled: true, messages_disabled: false });
      addMessage(account, newId, 'pt_on_demand_payment_success');
      addMessage(account, newId, 'pt_on_demand_started');
    };
    account.later.push({ since: Date.now(), happens: openChat }); // as with a plan
  } else if (intent.pays) {
    const { invoice: wanted } = intent.pays;
    const invoice = account.payments.invoices.find(one => one.id === wanted);
    if (invoice) payInvoice(account, invoice, newId);
  }
}

export const isDeclined = ({ outcome }: PaymentMethod) => outcome === 'generic_decline' || outcome === 'insufficient_funds';

/** Charges a card, as far as the card and its bank let it happen. */
export function charge(account: Account, intent: Intent, method: PaymentMethod | undefined, newId: () => number) {
  if (intent.status === 'succeeded') return;
  intent.method = method?.id ?? null;
  if (method?.outcome === 'accepted') succeed(account, intent, newId);
  else intent.status = method?.outcome === 'bank' ? 'requires_action' : 'requires_payment_method';
}

export function answerBank(account: Account, intent: Intent, accept: boolean, newId: () => number) {
  if (intent.status !== 'requires_action') return;
  if (accept) succeed(account, intent, newId);
  else intent.status = 'requires_payment_method';
}

/** The card is the one that pays from now on. */
export function saveCard({ payments }: Account, method: PaymentMethod) {
  payments.methods = [method, ...payments.methods.filter(other => other.id !== method.id)];
}
