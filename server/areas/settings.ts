import { Hono } from 'hono';
import { z } from 'zod';

import { answer, done, type Env, number, readBody } from '../common/calls.ts';
import { currentSubscription } from '../common/payments.ts';
import { conflict } from '../common/refusal.ts';
import type { Tokens } from '../common/tokens.ts';
import type { World } from '../common/world.ts';

const pushToken = z.object({ token: z.string(), is_apns_token: z.literal(false), platform: z.enum(['android', 'ios', 'web']) });

export function settings(world: World, tokens: Tokens) {
  const routes = new Hono<Env>();

  routes.post('/web/users/:id/push_notification_tokens', async c => {
    const { token } = await readBody(c, pushToken);
    const { pushTokens } = c.var.patient;
    let known = pushTokens.find(other => other.token === token);
    if (!known) pushTokens.push((known = { id: world.newId(), token }));
    return answer(c, { token: { id: known.id } });
  });

  routes.delete('/web/push_notification_tokens/:tokenId{\\d+}', c => {
    const { patient } = c.var;
    const token = world.owned(patient, account => account.pushTokens.find(other => other.id === number(c, 'tokenId')));
    patient.pushTokens = patient.pushTokens.filter(other => other !== token);
    return done(c);
  });

  routes.post('/web/patients/:id/close_account', c => {
    const { patient } = c.var;
    const subscription = currentSubscription(patient);
    if (subscription?.status === 'active' && !subscription.cancel_at_period_end) throw conflict('a subscription is still running');
    patient.closed = true;
    tokens.revokeAll(patient);
    return done(c);
  });

  return routes;
}
