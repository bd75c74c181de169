import { randomUUID } from 'node:crypto';

import { Hono } from 'hono';
import { html } from 'hono/html';
import { z } from 'zod';

import type { Account } from '../common/account.ts';
import { answer, type Env, readBody } from '../common/calls.ts';
import { document } from '../common/document.ts';
import { answerBank, type CardOutcome, charge, type Intent, isDeclined, type PaymentMethod } from '../common/payments.ts';
import { conflict, forbidden, notFound, Refusal } from '../common/refusal.ts';
import type { World } from '../common/world.ts';

const cardSchema = z.object({
  number: z.string(),
  exp_month: z.int().min(1).max(12),
  exp_year: z.int(),
  cvc: z.string().regex(/^\d{3,4}$/),
});
type Card = z.infer<typeof cardSchema>;

const testCards: Record<string, { brand: string; outcome: CardOutcome }> = {
  '4242424242424242': { brand: 'visa', outcome: 'accepted' },
  '5555555555554444': { brand: 'mastercard', outcome: 'accepted' },
  '4000000000000002': { brand: 'visa', outcome: 'generic_decline' },
  '4000000000009995': { brand: 'visa', outcome: 'insufficient_funds' },
  '4000002760003184': { brand: 'visa', outcome: 'bank' },
};

class CardRefused extends Error {
  constructor(
    readonly code: string,
    readonly declineCode?: string,
  ) {
    super(declineCode === 'insufficient_funds' ? 'Your card has insufficient funds.' : 'Your card was declined.');
  }
}

/** The cards that the simulated provider has seen: what they do, never their numbers. */
export class CardProvider {
  readonly #world: World;
  readonly #methods = new Map<string, PaymentMethod>();

  constructor(world: World) {
    this.#world = world;
  }

  /** A card that this patient may use: one of their own, or one just entered. */
  method(patient: Account | null, id: string): PaymentMethod {
    for (const account of this.#world.accounts.values()) {
      const saved = account.payments.methods.find(one => one.id === id);
      if (saved && patient && account !== patient) throw forbidden();
      if (saved) return saved;
    }
    const method = this.#methods.get(id);
    if (!method) throw new Refusal(400, 'no such payment method');
    return method;
  }

  register(card: Card): PaymentMethod {
    const number = card.number.replaceAll(' ', '');
    const known = testCards[number];
    if (!known) throw new CardRefused('incorrect_number');
    const { exp_month, exp_year } = card;
    const method = {
      id: `pm_${randomUUID()}`,
      outcome: known.outcome,
      card: { brand: known.brand, exp_month, exp_year, last4: number.slice(-4) },
    };
    this.#methods.set(method.id, method);
    return method;
  }
}

function refuseIfDeclined(method: PaymentMethod) {
  if (isDeclined(method)) throw new CardRefused('card_declined', method.outcome);
}

/** Simulates the card provider's own interface, which the card field talks to. */
export function cardProvider(world: World, cards: CardProvider) {
  const routes = new Hono<Env>();
  const newId = () => world.newId();

  routes.onError((error, c) => {
    if (!(error instanceof CardRefused)) throw error;
    const { code, declineCode, message } = error;
    return answer(c, { error: { code, ...(declineCode && { declineCode }), localizedMessage: message, message } }, 402);
  });

  function find(secret: string): { account: Account; intent: Intent } {
    for (const account of world.accounts.values()) {
      const intent = account.payments.intents.find(one => one.secret === secret);
      if (intent) return { account, intent };
    }
    throw notFound('no such payment');
  }
  const record = ({ id, status, method, secret }: Intent) => ({
    paymentIntent: { id, status, paymentMethod: { id: method ?? '' } },
    ...(status === 'requires_action' && { bank_page: `/card/bank_page/${secret}` }),
  });

  routes.post('/card/tokens', async c => {
    const { card } = await readBody(c, z.object({ card: cardSchema }));
    return answer(c, { token: { id: cards.register(card).id.replace('pm_', 'tok_') } });
  });
  routes.post('/card/payment_methods', async c => {
    const { token } = await readBody(c, z.object({ token: z.string(), setup_future_usage: z.literal('off_session') }));
    const method = cards.method(null, token.replace('tok_', 'pm_'));
    return answer(c, { paymentMethod: { id: method.id } });
  });
  routes.post('/card/confirm_setup_intent', async c => {
    const { client_secret, card } = await readBody(c, z.object({ client_secret: z.string(), card: cardSchema }));
    const { account, intent } = find(client_secret);
    const method = cards.register(card);
    refuseIfDeclined(method);
    if (intent.pays) throw conflict('this is a payment');
    intent.status = 'succeeded';
    intent.method = method.id;
    account.user.patient_profile.stripe_customer_id ??= `cus_${account.id}`;
    return answer(c, { setupIntent: { paymentMethodId: method.id } });
  });
  routes.post('/card/confirm_payment', async c => {
    const body = await readBody(
      c,
      z.object({ client_secret: z.string(), payment_method: z.string().optional(), card: cardSchema.optional() }),
    );
    const { account, intent } = find(body.client_secret);
    if (intent.status === 'succeeded' || intent.status === 'canceled') throw new Refusal(400, 'this payment is over');
    const saved = body.payment_method ?? intent.method;
    if (!body.card && !saved) throw new Refusal(400, 'payment_method or card is missing');
    const method = body.card ? cards.register(body.card) : cards.method(account, saved ?? '');
    charge(account, intent, method, newId);
    refuseIfDeclined(method);
    return answer(c, record(intent));
  });
  routes.get('/card/payment_intents/:secret', c => answer(c, record(find(c.req.param('secret')).intent)));

  routes.get('/card/bank_page/:secret', c => {
    find(c.req.param('secret'));
    return c.html(
      document(
        'Your bank',
        html`<p>Do you allow this payment?</p>
          <p><button data-accept="true">Accept</button> <button data-accept="false">Refuse</button></p>
          <script>
            for (const button of document.querySelectorAll('button')) {
              button.onclick = async () => {
                const body = JSON.stringify({ accept: button.dataset.accept === 'true' });
                const answer = await fetch(location.href, { method: 'POST', body });
                document.querySelector('main').textContent = answer.ok
                  ? 'Thank you. You can go back to the app.'
                  : 'Something went wrong. Please try again.';
              };
            }
          </script>`,
      ),
    );
  });
  routes.post('/card/bank_page/:secret', async c => {
    const { accept } = await readBody(c, z.object({ accept: z.boolean() }));
    const { account, intent } = find(c.req.param('secret'));
    answerBank(account, intent, accept, newId);
    return answer(c, {});
  });

  return routes;
}
