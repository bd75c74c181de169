import { randomBytes } from 'node:crypto';
import { relative } from 'node:path';

import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';

import { activities } from './areas/activities.ts';
import { appointments } from './areas/appointments.ts';
import { calls } from './areas/calls.ts';
import { CardProvider, cardProvider } from './areas/cardProvider.ts';
import { carePlaying } from './areas/carePlaying.ts';
import { chat } from './areas/chat.ts';
import { coverage } from './areas/coverage.ts';
import { goals } from './areas/goals.ts';
import { groups } from './areas/groups.ts';
import { healthReports } from './areas/healthReports.ts';
import { onboardingCalls } from './areas/onboarding.ts';
import { pages } from './areas/pages.ts';
import { pageSettings } from './areas/pageSettings.ts';
import { payments } from './areas/payments.ts';
import { pictures } from './areas/pictures.ts';
import { settings } from './areas/settings.ts';
import { signIn } from './areas/signIn.ts';
import { standIns } from './areas/standIns.ts';
import { steering } from './areas/steering.ts';
import { testSupport } from './areas/testSupport.ts';
import { treatmentSwitch } from './areas/treatmentSwitch.ts';
import { userRecord } from './areas/userRecord.ts';
import { browserAccess, localOnly, signedIn } from './common/access.ts';
import { answer, type Env } from './common/calls.ts';
import { routedPath } from './common/paths.ts';
import { Refusal } from './common/refusal.ts';
import { Requests } from './common/requests.ts';
import { Tokens } from './common/tokens.ts';
import { World } from './common/world.ts';

interface ServerSecrets {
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

  const cards = new CardProvider(world);
  const areas = [
    signIn(world, tokens, SEED_PASSWORD),
    userRecord(world),
    onboardingCalls(world),
    activities(world),
    healthReports(world),
    settings(world, tokens),
    standIns(world),
    treatmentSwitch(world),
    calls(world),
    appointments(world),
    goals(world),
    coverage(world, cards),
    payments(world, cards),
    cardProvider(world, cards),
    chat(world),
    groups(world),
    pictures(world),
    pages(world, tokens),
    pageSettings(),
    testSupport(world),
    steering(world, tokens, requests),
    carePlaying(world),
  ];
  for (const area of areas) app.route('/', area);
  app.get('/media/*', serveStatic({ root: relative(process.cwd(), import.meta.dirname) || '.' }));

  return Object.assign(app, { world, tokens, requests });
}
