import { Locales, type Locale } from '@/localisation/locales';
import { setting } from '@/platform/settings';

import type { AuthMethod } from './appConfig';
import { isBuildMarket } from './markets';

/** The settings of this build. Fails on a wrong one, which is a mistake in making the build. */
export const getEnv = () => ({
  buildMarket: buildMarket(),
  isProduction: Boolean(setting('PRODUCTION')),
  isDebug: Boolean(setting('DEBUG_INFO')),
  locale: buildLocale(),
  auth: buildAuthMethod(),
  api_root: setting('API_ROOT') || undefined,
  api_v2_root: setting('API_V2_ROOT') || undefined,
  auth_api_root: setting('AUTH_API_ROOT') || undefined,
});

function buildMarket() {
  const market = setting('BUILD_FOR_MARKET');
  if (!market) return undefined;
  if (!isBuildMarket(market)) throw new Error(`unknown env BUILD_FOR_MARKET: ${market}`);
  return market;
}

function buildLocale(): Locale | undefined {
  const tag = setting('LOCALE');
  if (!tag) return undefined;
  const locale = Locales.find(known => known === tag);
  if (!locale) throw new Error(`unknown env LOCALE: ${tag}`);
  return locale;
}

function buildAuthMethod(): AuthMethod | undefined {
  const method = setting('AUTHENTICATION_METHOD');
  const password_reset_url = setting('AUTHENTICATION_PASSWORD_RESET_URL');
  const bankid_redirect_url = setting('AUTHENTICATION_BANKID_REDIRECT_URL');
  if (!method) return undefined;
  // With the e-mail method an empty BankID address is as wrong as a real one.
  if (method === 'email' && password_reset_url && bankid_redirect_url === undefined) return { method, password_reset_url };
  if (method === 'bankid' && bankid_redirect_url) return { method, bankid_redirect_url };
  throw new Error(`unknown env AUTHENTICATION_* combination, AUTHENTICATION_METHOD=${method}`);
}
