import { randomBytes } from 'node:crypto';

import { Hono } from 'hono';

import { activities } from './areas/activities.ts';
import { signIn } from './areas/signIn.ts';
import { steering } from './areas/steering.ts';
import { userRecord } from './areas/userRecord.ts';
import { browserAccess, localOnly, signedIn } from './common/access.ts';
import { answer, type Env } from './common/calls.ts';
import { routedPath } from './common/paths.ts';
import { Refusal } from './common/refusal.ts';
import { Requests } from './common/requests.ts';
import { Tokens } from './common/tokens.ts';
import { World } from './common/world.ts';

export interface ServerSecrets {
  /** The password of all seeded accounts; without it none of them can sign in by e-mail. */
  SEED_PASSWORD?: string | undefined;
  /** Signs the tokens: with the same key, sign-ins outlive a restart. */
  SIGNING_KEY?: string | undefined;
}

/** The whole service with its own state: tests call `request` without a port, `main.ts` listens. */
export function createApp({ SEED_PASSWORD, SIGNING_KEY = randomBytes(32).toString('hex') }: ServerSecrets = {}) {
  const world = new World();
  const tokens = new Tokens(SIGNING_KEY);
  const requests = new Requests();
  const check = signedIn(world, tokens);
  const app = new Hono<Env>({ getPath: routedPath });

  app.onError((error, c) => {
    if (error instanceof Refusal) return answer(c, { error: error.message }, error.status);
    console.error(error);
    return answer(c, { error: 'the server failed' }, 500);
  });
  app.notFound(c => answer(c, { error: 'no such path' }, 404));

  app.use('*', localOnly, browserAccess, requests.watch);
  app.use('*', async (c, next) => {
    if (!/^\/(web|api|auth|qa)\//.test(c.req.path) || c.req.path.startsWith('/api/v2/')) return next();
    c.header('cache-control', 'no-store');
    return check(c, next);
  });

  for (const area of [signIn(world, tokens, SEED_PASSWORD), userRecord(world), activities(world), steering(world, tokens, requests)])
    app.route('/', area);

  return Object.assign(app, { world, tokens, requests });
}
