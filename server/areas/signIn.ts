import { randomUUID } from 'node:crypto';

import { Hono } from 'hono';
import { z } from 'zod';

import { answer, done, type Env, readBody } from '../common/calls.ts';
import { hashPassword, passwordFits } from '../common/passwords.ts';
import { Refusal } from '../common/refusal.ts';
import type { Tokens } from '../common/tokens.ts';
import type { World } from '../common/world.ts';
import { newAccount, newUser } from '../data/accounts.ts';
import type { Market } from '../data/records.ts';

const markets: Record<string, Market> = { SE: 'SE', FR: 'FR', US: 'US', GB: 'UK' };
const countryCode = z.enum(['SE', 'FR', 'US', 'GB']);
const signUpSchema = z.object({ email: z.string(), password: z.string(), password_confirmation: z.string(), country_code: countryCode });

/** BankID numbers with an outcome of their own; every other number fails to start. */
const bankIdNumbers: Record<string, { account: number } | { failure: string } | 'waits'> = {
  '191212121212': { account: 141 },
  '191212121311': { account: 142 },
  '191212121410': { failure: 'USER_CANCEL' },
  '191212121519': { failure: 'EXPIRED_TRANSACTION' },
  '191212121618': { account: 201 },
  '191212121717': 'waits',
};

function refusedSignUp(world: World, { email, password, password_confirmation }: z.infer<typeof signUpSchema>) {
  if (!z.email().safeParse(email).success) return 'This is not an e-mail address.';
  if (password.length < 8 || password.length > 24) return 'The password must have 8 to 24 characters.';
  if (password !== password_confirmation) return 'The two passwords are different.';
  if (world.byEmail(email)) return 'There is already an account with this e-mail address.';
  return null;
}

export function signIn(world: World, tokens: Tokens, seedPassword: string | undefined) {
  const routes = new Hono<Env>();
  const orders = new Map<string, { number: string; asked: number }>();

  routes.post('/auth/sign_in', async c => {
    const { username, password } = await readBody(c, z.object({ username: z.string(), password: z.string() }));
    const account = world.byEmail(username);
    if (!account || account.closed || !passwordFits(password, account.password, seedPassword))
      throw new Refusal(401, 'wrong e-mail or password');
    if (account.passwordExpired) throw new Refusal(418, 'the password has expired');
    return answer(c, { result: tokens.issue(account) });
  });

  routes.post('/auth/sign_out', async c => {
    const { id_token } = await readBody(c, z.object({ id_token: z.string(), refresh_token: z.string() }));
    if (tokens.read(id_token, world) === c.var.patient) tokens.signOut(id_token);
    return done(c);
  });

  routes.post('/auth/email/sign_up', async c => {
    const body = await readBody(c, signUpSchema);
    const error = refusedSignUp(world, body);
    if (error) return answer(c, { success: false, error });
    const id = world.newId();
    const user = newUser(id, markets[body.country_code] ?? 'SE', body.email.trim());
    const account = newAccount(user, randomUUID(), () => world.newId());
    account.password = hashPassword(body.password);
    world.accounts.set(id, account);
    return answer(c, { success: true });
  });

  routes.post('/auth/bankid/start', async c => {
    const schema = z.object({
      personal_number: z
        .string()
        .regex(/^\d{12}$/)
        .optional(),
    });
    const { personal_number = '191212121212' } = await readBody(c, schema);
    const order_reference = randomUUID();
    orders.set(order_reference, { number: personal_number, asked: 0 });
    return answer(c, { order_reference, auto_start_token: randomUUID() });
  });

  routes.post('/auth/bankid/sign_in', async c => {
    const { order_reference } = await readBody(c, z.object({ order_reference: z.string(), country_code: z.literal('SE') }));
    const order = orders.get(order_reference);
    if (!order) return answer(c, { legacy_progress_status: 'INVALID_PARAMETERS' }, 502);
    order.asked += 1;
    const steered = world.settings.bankid_outcome;
    const outcome = steered ? { failure: steered } : (bankIdNumbers[order.number] ?? { failure: 'START_FAILED' });
    if (outcome === 'waits' || order.asked === 1) return answer(c, { legacy_progress_status: 'OUTSTANDING_TRANSACTION' }, 202);
    if (order.asked === 2) return answer(c, { legacy_progress_status: 'USER_SIGN' }, 202);
    orders.delete(order_reference);
    world.settings.bankid_outcome = null;
    if ('failure' in outcome) return answer(c, { legacy_progress_status: outcome.failure }, 502);
    return answer(c, { result: tokens.issue(world.account(outcome.account)) });
  });

  routes.get('/web/auth/email', c => answer(c, { available: !world.byEmail(c.req.query('email') ?? '') }));

  routes.post('/web/invite/validate', async c => {
    const { email } = await readBody(c, z.object({ email: z.string(), phone_country_code: z.string(), phone_number: z.string() }));
    return answer(c, { valid: !email.toLowerCase().startsWith('uninvited') });
  });

  routes.post('/web/verify_us_zip_code', async c => {
    const { zip_code } = await readBody(c, z.object({ zip_code: z.string() }));
    return answer(c, { available: /^\d{5}$/.test(zip_code) && zip_code !== '99999' });
  });

  routes.post('/web/interest_registrations', c => {
    const { email, country_code, zip_code } = c.req.query();
    if (email === undefined || country_code === undefined || zip_code === undefined)
      throw new Refusal(400, 'email, country_code or zip_code is missing');
    if (!countryCode.safeParse(country_code).success) throw new Refusal(422, 'country_code is unknown');
    return done(c);
  });

  return routes;
}
