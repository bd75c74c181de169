import { Hono, type MiddlewareHandler } from 'hono';
import { z } from 'zod';

import { type Account, today } from '../common/account.ts';
import { answer, type Call, type Env, readBody } from '../common/calls.ts';
import { addDays, now } from '../common/dates.ts';
import {
  addInvoice,
  addSubscription,
  afterCoupon,
  currentSubscription,
  discountOf,
  type Invoice,
  isDeclined,
  itemsOf,
  newIntent,
  payInvoice,
  periodEnd,
  priceOf,
  restOf,
  saveCard,
  showStatus,
  type Subscription,
  unixNow,
} from '../common/payments.ts';
import { finishOpen } from '../common/plan.ts';
import { conflict, invalid, notFound, Refusal } from '../common/refusal.ts';
import type { World } from '../common/world.ts';
import { type Coupon, coupons, type Price, prices, promotionCodes } from '../data/prices.ts';
import type { CardProvider } from './cardProvider.ts';

const idempotency_key = z.uuid({ version: 'v4' });

/** The same key gives the same answer again and acts once; only successes are remembered. */
const actsOnce: MiddlewareHandler<Env> = async (c, next) => {
  const body = c.req.method === 'GET' ? '' : await c.req.text();
  const [, key] = /"idempotency_key"\s*:\s*"([^"]+)"/.exec(body) ?? [];
  if (!key) return next();
  const { answers } = c.var.patient.payments;
  const call = `${c.req.method} ${c.req.path} ${key}`;
  const earlier = answers.get(call);
  if (earlier && earlier.body !== body) throw conflict('this idempotency key came with another body before');
  if (earlier) return c.body(earlier.answer, 200, { 'content-type': 'application/json' });
  await next();
  if (c.res.status === 200) answers.set(call, { body, answer: await c.res.clone().text() });
  return undefined;
};

/** One page of a list that is newest first; the next one starts after its last id. */
function page<T extends { id: string }>(c: Call, list: T[], highest = 100) {
  const after = c.req.query('starting_after');
  const start = after ? list.findIndex(item => item.id === after) + 1 : 0;
  const limit = Math.min(highest, Number(c.req.query('limit') ?? 10));
  return { data: list.slice(start, start + limit), has_more: start + limit < list.length };
}

/** What a change to another price costs now. With the same interval the running period goes on, and only the rest of it is paid. */
function changeTo(price: Price, coupon: Coupon | undefined, subscription: Subscription | undefined) {
  const start = unixNow();
  const next = { start, end: periodEnd(price, start) };
  const amount = afterCoupon(price.unit_amount, coupon);
  if (subscription?.status !== 'active') return { total: amount, period: next };
  const running = { start: subscription.current_period_start, end: subscription.current_period_end };
  const old = subscription.items.data[0]?.price;
  const period = old?.recurring?.interval === price.recurring?.interval ? running : next;
  const paid = restOf(afterCoupon(old?.unit_amount ?? 0, subscription.discount?.coupon), running);
  return { total: Math.max(0, Math.round(restOf(amount, period) - paid)), period };
}

function upcomingInvoice(account: Account, price: Price, couponId: string | undefined, changes: boolean) {
  const subscription = currentSubscription(account);
  const coupon = coupons.find(one => one.id === couponId) ?? (changes ? undefined : subscription?.discount?.coupon);
  const start = changes ? unixNow() : (subscription?.current_period_end ?? unixNow());
  const renewal = { total: afterCoupon(price.unit_amount, coupon), period: { start, end: periodEnd(price, start) } };
  const { total, period } = changes ? changeTo(price, coupon, subscription) : renewal;
  return {
    status: 'draft',
    total,
    subtotal: price.unit_amount,
    created: unixNow(),
    subscription: subscription?.id ?? null,
    next_payment_attempt: start,
    period_end: start,
    lines: { data: [{ period }] },
  };
}

function invoiceRecord({ payments }: Account, { period, intent: intentId, ...invoice }: Invoice) {
  const intent = payments.intents.find(one => one.id === intentId);
  return {
    ...invoice,
    next_payment_attempt: null,
    period_end: period.end,
    lines: { data: [{ period }] },
    payment_intent: intent ? { client_secret: intent.secret, status: intent.status, payment_method: intent.method } : null,
    hosted_invoice_url: `/invoices/${invoice.id}`,
  };
}

const couponOf = (promotionCode: string | undefined) => {
  if (promotionCode === undefined) return undefined;
  const found = promotionCodes.find(one => one.id === promotionCode);
  if (!found?.active) throw invalid('the promotion code is unknown, or has ended');
  return found.coupon;
};

const newSubscription = z.object({
  payment_behavior: z.literal('default_incomplete'),
  idempotency_key,
  items: z.array(z.object({ price: z.string() })).length(1),
  promotion_code: z.string().optional(),
});
const change = z.object({
  payment_behavior: z.literal('default_incomplete'),
  idempotency_key,
  change_to_stripe_price_id: z.string(),
  patient_id: z.int(),
  proration_behavior: z.literal('always_invoice'),
  cancel_at_period_end: z.literal(false),
  promotion_code: z.string().optional(),
});
const settingOfSubscription = z
  .object({ idempotency_key, cancel_at_period_end: z.boolean().optional(), coupon: z.string().optional() })
  .refine(
    body => (body.cancel_at_period_end === undefined) !== (body.coupon === undefined),
    'exactly one of cancel_at_period_end and coupon',
  );

export function payments(world: World, cards: CardProvider) {
  const routes = new Hono<Env>();
  const newId = () => world.newId();
  routes.use('/web/stripe/*', actsOnce);

  routes.post('/web/stripe/customer', async c => {
    const { patient } = c.var;
    const { invoice_settings } = await readBody(
      c,
      z.object({
        idempotency_key,
        invoice_settings: z.object({ default_payment_method: z.string() }).optional(),
        metadata: z.object({ customers_app_version: z.string() }).optional(),
      }),
    );
    const method = invoice_settings && cards.method(patient, invoice_settings.default_payment_method);
    patient.user.patient_profile.stripe_customer_id ??= `cus_${patient.id}`;
    if (method) {
      saveCard(patient, method);
      finishOpen(patient, 'payment_details');
    }
    return answer(c, {});
  });

  routes.post('/web/stripe/payment_methods/attach', async c => {
    const { id } = await readBody(c, z.object({ id: z.string() }));
    const method = cards.method(c.var.patient, id);
    if (isDeclined(method)) throw new Refusal(402, 'the card was declined');
    saveCard(c.var.patient, method);
    return answer(c, {});
  });
  routes.get('/web/stripe/payment_methods', c => {
    const { methods } = c.var.patient.payments;
    return answer(c, { data: methods.map(({ id, card }) => ({ id, card })) });
  });
  routes.post('/web/stripe/setup_intents', async c => {
    await readBody(c, z.object({ idempotency_key }));
    return answer(c, { client_secret: newIntent(c.var.patient, null).secret });
  });

  routes.get('/web/stripe/prices', c => {
    const wantsRecurring = c.req.query('type') === 'recurring';
    return answer(
      c,
      page(
        c,
        prices.filter(price => Boolean(price.recurring) === wantsRecurring),
        3,
      ),
    );
  });
  routes.get('/web/stripe/promotion_codes/show', c => {
    const code = promotionCodes.find(one => one.code === c.req.query('code')?.toUpperCase());
    if (!code) throw notFound('no such code');
    return answer(c, code);
  });

  routes.get('/web/stripe/invoice', c => {
    const { price, coupon, subscription_proration_behavior: prorates } = c.req.query();
    const current = currentSubscription(c.var.patient)?.items.data[0]?.price.id;
    const wanted = price ?? current;
    if (!wanted) throw notFound('nothing to invoice');
    return answer(
      c,
      upcomingInvoice(c.var.patient, priceOf(wanted), coupon, prorates === 'always_invoice' || (price !== undefined && price !== current)),
    );
  });

  routes.post('/web/stripe/subscriptions', async c => {
    const { patient } = c.var;
    const { items, promotion_code } = await readBody(c, newSubscription);
    const price = priceOf(items[0]?.price ?? '');
    if (!price.recurring) throw invalid('this price is no subscription');
    if (['active', 'past_due'].includes(currentSubscription(patient)?.status ?? '')) throw conflict('a subscription is already running');
    const coupon = couponOf(promotion_code);
    const subscription = addSubscription(patient, price, coupon);
    const invoice = addInvoice(patient, subscription, afterCoupon(price.unit_amount, coupon), price.unit_amount);
    if (invoice.status === 'paid') payInvoice(patient, invoice, newId);
    return answer(c, { ...subscription, latest_invoice: invoiceRecord(patient, invoice) });
  });

  routes.put('/web/stripe/change_subscription', async c => {
    const { patient } = c.var;
    const body = await readBody(c, change);
    const price = priceOf(body.change_to_stripe_price_id);
    const subscription = currentSubscription(patient);
    if (subscription?.status !== 'active') throw conflict('no subscription is running');
    if (!price.recurring) throw invalid('this price is no subscription');
    const coupon = couponOf(body.promotion_code);
    const { total, period } = changeTo(price, coupon, subscription);
    Object.assign(subscription, {
      items: itemsOf(price),
      status: total > 0 ? 'past_due' : 'active', // "default_incomplete": until the payment is confirmed
      cancel_at_period_end: false,
      current_period_start: period.start,
      current_period_end: period.end,
      discount: coupon ? discountOf(patient, subscription.id, coupon) : null,
    });
    const invoice = addInvoice(patient, subscription, total, price.unit_amount);
    patient.later.push({ since: Date.now(), happens: () => showStatus(patient, newId) });
    return answer(c, { ...subscription, latest_invoice: invoiceRecord(patient, invoice) });
  });

  const asked = (c: Call): Subscription =>
    world.owned(c.var.patient, account => account.payments.subscriptions.find(one => one.id === c.req.param('subscriptionId')));

  routes.put('/web/stripe/subscriptions/:subscriptionId', async c => {
    const subscription = asked(c);
    const { cancel_at_period_end, coupon: couponId } = await readBody(c, settingOfSubscription);
    if (cancel_at_period_end !== undefined) subscription.cancel_at_period_end = cancel_at_period_end;
    if (couponId !== undefined) {
      const coupon = coupons.find(one => one.id === couponId);
      if (!coupon) throw invalid('the coupon is unknown');
      subscription.discount = discountOf(c.var.patient, subscription.id, coupon);
    }
    return answer(c, subscription);
  });
  routes.delete('/web/stripe/subscriptions/:subscriptionId', c => {
    const subscription = asked(c);
    const { invoices, intents } = c.var.patient.payments;
    const unpaid = subscription.status === 'incomplete' && invoices.find(one => one.subscription === subscription.id);
    subscription.status = unpaid ? 'incomplete_expired' : 'canceled';
    if (unpaid) {
      unpaid.status = 'void';
      for (const intent of intents) if (intent.id === unpaid.intent) intent.status = 'canceled';
    }
    const profile = c.var.patient.user.patient_profile;
    if (profile.stripe_subscription_id === subscription.id) profile.stripe_subscription_status = subscription.status;
    return answer(c, subscription);
  });
  routes.get('/web/stripe/subscriptions', c => answer(c, page(c, c.var.patient.payments.subscriptions)));

  routes.get('/web/stripe/invoices', c => {
    const { patient } = c.var;
    const { status, subscription } = c.req.query();
    const wanted = patient.payments.invoices.filter(
      one => (!status || one.status === status) && (!subscription || one.subscription === subscription),
    );
    const { data, has_more } = page(c, wanted);
    return answer(c, { data: data.map(invoice => invoiceRecord(patient, invoice)), has_more });
  });

  routes.post('/web/stripe/payment_intents', async c => {
    const { patient } = c.var;
    const body = await readBody(c, z.object({ idempotency_key, price_id: z.string(), payment_method: z.string().optional() }));
    if (priceOf(body.price_id).product.metadata.type !== 'pt_on_demand') throw invalid('this price is no single consultation');
    if (patient.user.patient_profile.pt_on_demand_enabled) return answer(c, { client_secret: '' });
    const intent = newIntent(patient, 'consultation');
    if (body.payment_method) intent.method = cards.method(patient, body.payment_method).id;
    return answer(c, { client_secret: intent.secret });
  });

  routes.get('/web/patients/:id/exemption_cards', c => {
    const { exemptionCard } = c.var.patient.payments;
    return answer(c, exemptionCard ? [exemptionCard] : []);
  });
  routes.post('/web/patients/:id/exemption_cards', async c => {
    const { patient } = c.var;
    const date = today(patient);
    const body = await readBody(
      c,
      z.object({
        card_number: z.string().min(5).max(10),
        expiration_date: z.iso.date().refine(day => day >= date && day <= addDays(date, 366)),
      }),
    );
    const card = { id: newId(), created_at: now(), ...body, expired: false, image: { url: null }, social_security: null };
    patient.payments.exemptionCard = card;
    for (const appointment of patient.appointments) {
      if (appointment.cents && Date.parse(appointment.end_time) > Date.now()) appointment.payment_method = 'exemption_card';
    }
    finishOpen(patient, 'payment_details');
    return answer(c, card);
  });

  return routes;
}
