import type { Locale } from '@/localisation/locales';

import type { AppConfig, AuthMethod } from './appConfig';
import type { Market } from './markets';
import { bankIdReturnAddress, passwordResetAddress } from './pages';

/** What one market gets in one environment. The first sign-in method and the first language are the usual ones. */
export interface MarketSettings extends Pick<
  AppConfig,
  'api_root' | 'api_v2_root' | 'auth_api_root' | 'statusPage' | 'onboarding' | 'weeklySummary' | 'referral' | 'invitationCode'
> {
  authentication: readonly [AuthMethod, ...AuthMethod[]];
  locales: readonly [Locale, ...Locale[]];
}

type Changes = Partial<Omit<MarketSettings, 'statusPage'>> & { statusPage?: Partial<MarketSettings['statusPage']> };

/** The service's addresses in one region, for builds that name no others. */
function rootsIn(region: string) {
  const api = `https://api.${region}.korvana.example`;
  return { api_root: `${api}/web`, api_v2_root: `${api}/api`, auth_api_root: `${api}/auth` };
}

const email = (): AuthMethod => ({ method: 'email', password_reset_url: passwordResetAddress() });
const bankid = (): AuthMethod => ({ method: 'bankid', bankid_redirect_url: bankIdReturnAddress() });

const defaultSettings = (isProduction: boolean): MarketSettings => ({
  ...rootsIn(isProduction ? 'eu' : 'eu-stage'),
  authentication: [email()],
  locales: ['en'],
  onboarding: { weekZeroUnlocked: false },
  weeklySummary: { sharing: 'disabled' },
  statusPage: { pageId: isProduction ? 'korvana' : 'korvana-stage', componentId: 'app' },
});

/** What each market does differently. */
const changes: Record<Market, (isProduction: boolean) => Changes> = {
  FR: isProduction => ({
    locales: ['fr-FR'],
    onboarding: isProduction ? { weekZeroUnlocked: true } : { weekZeroUnlocked: true, dropInCallEnabled: false },
  }),
  SE: isProduction => ({
    locales: isProduction ? ['sv-SE'] : ['sv-SE', 'en-SE'],
    authentication: isProduction ? [bankid()] : [email(), bankid()],
    onboarding: { weekZeroUnlocked: false, dropInCallEnabled: true },
  }),
  UK: () => ({
    locales: ['en-GB'],
    onboarding: { weekZeroUnlocked: false, dropInCallEnabled: false },
    invitationCode: '7394',
  }),
  US: isProduction => ({
    ...rootsIn(isProduction ? 'us' : 'us-stage'),
    locales: ['en-US', 'es-US'],
    onboarding: { weekZeroUnlocked: false, dropInCallEnabled: false },
    referral: { type: 'US', email: 'support@us.korvana.example', canOpenCompletedActivity: true },
    statusPage: { componentId: 'app-us' },
  }),
};

export function marketSettings(market: Market, isProduction: boolean): MarketSettings {
  const defaults = defaultSettings(isProduction);
  const own = changes[market](isProduction);
  return { ...defaults, ...own, statusPage: { ...defaults.statusPage, ...own.statusPage } };
}
