import type { MiddlewareHandler } from 'hono';
import { cors } from 'hono/cors';
import { matchedRoutes } from 'hono/route';

import { catchUp } from './account.ts';
import type { Env } from './calls.ts';
import { forbidden, notFound, Refusal } from './refusal.ts';
import type { Tokens } from './tokens.ts';
import type { World } from './world.ts';

const loopback = ['localhost', '127.0.0.1', '10.0.2.2']; // the last one is this machine, seen from the Android emulator

/** Answers only this machine: neither requests by another host name that leads here, nor those of other sites' pages. */
export const localOnly: MiddlewareHandler = async (c, next) => {
  const origin = c.req.header('origin');
  const hosts = [c.req.url, ...(origin ? [origin] : [])].map(address => (URL.canParse(address) ? new URL(address).hostname : ''));
  if (!hosts.every(host => loopback.includes(host))) throw new Refusal(403, 'this server answers only this machine');
  c.header('content-security-policy', 'frame-ancestors http://localhost:* http://127.0.0.1:*');
  await next();
};

/** What the app tells about itself with each call. */
export const appHeaders = ['name', 'build-number', 'version', 'platform', 'market', 'hcp-label'].map(name => `kv-app-${name}`);
export const browserAccess = cors({
  origin: origin => origin, // localOnly has let it through
  allowMethods: ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'],
  allowHeaders: ['authorization', 'content-type', 'accept', 'range', 'content-disposition', 'content-md5', ...appHeaders],
  exposeHeaders: ['content-range', 'accept-ranges', 'content-disposition'],
});

const withoutSignIn = [
  'POST /auth/sign_in',
  'POST /auth/email/sign_up',
  'POST /auth/bankid/start',
  'POST /auth/bankid/sign_in',
  'GET /web/auth/email',
  'POST /web/invite/validate',
  'POST /web/verify_us_zip_code',
  'POST /web/interest_registrations',
  'POST /web/app_version_checks',
];

/** Finds the patient by the token; the id after "patients" and "users" must be their own. */
export const signedIn =
  (world: World, tokens: Tokens): MiddlewareHandler<Env> =>
  async (c, next) => {
    if (withoutSignIn.includes(`${c.req.method} ${c.req.path}`)) return next();
    if (matchedRoutes(c).every(route => route.method === 'ALL')) throw notFound('no such path');
    const [, token] = /^JWT (.+)$/.exec(c.req.header('authorization') ?? '') ?? [];
    const patient = token ? tokens.read(token, world) : undefined;
    if (!patient) throw new Refusal(401, 'not signed in');
    c.set('patient', patient);
    catchUp(patient, world.settings.webhook_delay_ms);
    const [, inPath] = /^\/\w+\/(?:patients|users|us_insurance\/patient_insurance)\/(\d+)/.exec(c.req.path) ?? [];
    const named = inPath ?? c.req.query('patient_id');
    if (named !== undefined && Number(named) !== patient.id) {
      world.account(Number(named)); // 404 if there is no such patient
      throw forbidden();
    }
    return next();
  };
