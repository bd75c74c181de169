import { signedIn } from '../testPatient.ts';

const card = (number: string) => ({ number, exp_month: 12, exp_year: 2035, cvc: '123' });
const visa = card('4242 4242 4242 4242');
const key = () => ({ idempotency_key: crypto.randomUUID() });
const order = (price: string) => ({ payment_behavior: 'default_incomplete', ...key(), items: [{ price }] });

test('a first subscription is active at once in the list and in the record after the provider has told it', async () => {
  const { call } = await signedIn('offer');
  await call('PATCH /dev/settings', { webhook_delay_ms: 60_000 });
  const { body: created } = await call('POST /web/stripe/subscriptions', order('price_selfcare_month'));
  const client_secret = created.latest_invoice.payment_intent.client_secret;
  const status = async () => (await call('GET /api/me')).body.data.patient_profile.stripe_subscription_status;
  expect([created.status, await status()]).toEqual(['incomplete', 'incomplete']);

  expect((await call('POST /card/confirm_payment', { client_secret, card: card('4000000000009995') })).body.error).toMatchObject({
    code: 'card_declined',
    declineCode: 'insufficient_funds',
  });
  expect((await call('POST /card/confirm_payment', { client_secret, card: card('4111111111111111') })).status).toBe(402);
  expect((await call('POST /card/confirm_payment', { client_secret, card: visa })).body.paymentIntent.status).toBe('succeeded');
  expect((await call('GET /web/stripe/subscriptions?limit=100&status=all')).body.data[0].status).toBe('active');
  expect(await status()).toBe('incomplete');

  await call('PATCH /dev/settings', { webhook_delay_ms: 0 });
  expect(await status()).toBe('active');
  const { activities } = (await call('GET /web/patients/120/activities/current')).body;
  expect(activities.find((item: { type: string }) => item.type === 'self_care_activation').completed_on).not.toBeNull();
});

test('an idempotency key acts once and is bound to its body', async () => {
  const { call } = await signedIn('offer');
  const body = order('price_selfcare_month');
  const first = await call('POST /web/stripe/subscriptions', body);
  expect(await call('POST /web/stripe/subscriptions', body)).toEqual(first);
  expect((await call('GET /web/stripe/subscriptions')).body.data).toHaveLength(1);
  expect((await call('POST /web/stripe/subscriptions', { ...body, promotion_code: 'promo_free' })).status).toBe(409);
});

test("the bank's consent pays an open invoice", async () => {
  const { call } = await signedIn('verify');
  const { data } = (await call('GET /web/stripe/invoices?limit=100')).body;
  const secret = data[0].payment_intent.client_secret;
  expect((await call(`GET /card/payment_intents/${secret}`)).body.bank_page).toContain('http://localhost/card/bank_page/');
  await call(`POST /card/bank_page/${secret}`, { accept: true });
  const status = async () => (await call('GET /api/me')).body.data.patient_profile.stripe_subscription_status;
  expect(await status()).toBe('past_due'); // until the provider has told it
  await call('PATCH /dev/settings', { webhook_delay_ms: 0 });
  expect(await status()).toBe('active');
});

test('a change costs the difference only, and is past due until that is paid', async () => {
  const { call, user } = await signedIn('yearly');
  const preview = await call('GET /web/stripe/invoice?price=price_guided_year&subscription_proration_behavior=always_invoice');
  expect(Math.round(preview.body.total / 100)).toBe(1_750); // of 1,799, since ten days of the year are over
  const body = {
    payment_behavior: 'default_incomplete',
    ...key(),
    change_to_stripe_price_id: 'price_guided_year',
    patient_id: user.id,
    proration_behavior: 'always_invoice',
    cancel_at_period_end: false,
  };
  const { status, discount, latest_invoice } = (await call('PUT /web/stripe/change_subscription', body)).body;
  const { client_secret, ...payment } = latest_invoice.payment_intent;
  const { id: payment_method } = (await call('GET /web/stripe/payment_methods?type=card')).body.data[0];
  expect([status, discount, latest_invoice.total]).toEqual(['past_due', null, preview.body.total]);
  expect(payment).toEqual({ status: 'requires_confirmation', payment_method });
  await call('POST /card/confirm_payment', { client_secret, payment_method });
  expect((await call('GET /web/stripe/subscriptions')).body.data[0].status).toBe('active');
});

test('no patient can use the card or the subscription of another', async () => {
  const { call, app } = await signedIn('selfcare');
  const theirs = app.world.account(123).payments;
  expect((await call('POST /web/stripe/payment_methods/attach', { id: theirs.methods[0]?.id })).status).toBe(403);
  expect((await call(`DELETE /web/stripe/subscriptions/${theirs.subscriptions[0]?.id}`)).status).toBe(403);
  expect((await call('POST /web/patients/122/close_account')).status).toBe(409);
});

test('lists come in pages without gaps', async () => {
  const { call } = await signedIn('selfcare');
  const seen: string[] = [];
  for (let more = true, after = ''; more;) {
    const { data, has_more } = (await call(`GET /web/stripe/invoices?limit=100${after}`)).body;
    seen.push(...data.map((invoice: { id: string }) => invoice.id));
    after = `&starting_after=${seen.at(-1)}`;
    more = has_more;
  }
  expect([seen.length, new Set(seen).size]).toEqual([130, 130]);
  expect((await call('GET /web/stripe/prices?type=recurring&limit=100')).body).toMatchObject({ data: { length: 3 }, has_more: true });
});
