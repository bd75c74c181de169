import { Hono } from 'hono';

import type { Env } from '../common/calls.ts';

/** Settings that the page's address may change. Never add those of servers: a link could send a patient's sign-in to a stranger. */
const byAddress = ['BUILD_FOR_MARKET', 'LOCALE'];
const byEnvironment = [
  ...byAddress,
  'AUTHENTICATION_METHOD',
  'AUTHENTICATION_PASSWORD_RESET_URL',
  'AUTHENTICATION_BANKID_REDIRECT_URL',
  'PRODUCTION',
  'DEBUG_INFO',
  'STRIPE_PUBLISHABLE_KEY',
];

/** The settings of a browser build, so that one build serves every market. */
export function pageSettings() {
  const routes = new Hono<Env>();

  routes.get('/settings.js', c => {
    const { origin } = new URL(c.req.url);
    const given = byEnvironment.flatMap(name => (process.env[name] === undefined ? [] : [[name, process.env[name]]]));
    const settings = {
      API_ROOT: `${origin}/web`,
      API_V2_ROOT: `${origin}/api`,
      AUTH_API_ROOT: `${origin}/auth`,
      DEBUG_INFO: 'local server',
      ...Object.fromEntries(given),
    };
    const script = `globalThis.platformSettings = ${JSON.stringify(settings)};
for (const [name, value] of new URLSearchParams(globalThis.location?.search)) {
  if (${JSON.stringify(byAddress)}.includes(name)) globalThis.platformSettings[name] = value;
}
`;
    return c.body(script, 200, { 'content-type': 'text/javascript', 'cache-control': 'no-store' });
  });

  return routes;
}
