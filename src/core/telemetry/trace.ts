import { analytics } from '@/platform/analytics';
import { crashReports } from '@/platform/crashReports';
import { setting } from '@/platform/settings';

import type { Market } from '../config/markets';
import type { User } from '../user/user';
import { redact } from './redact';

const severities = { debug: 'debug', info: 'info', warn: 'warning', error: 'error', fatal: 'fatal' } as const;
export type Level = keyof typeof severities;

/** Leaves a breadcrumb, which travels with the next error report. */
export function trace(category: string, message: string, level: Level = 'debug', data?: Record<string, unknown>, type = 'default') {
  crashReports.breadcrumb({ category, message: redact(message), level: severities[level], data: redact(data), type });
}

/** "warn" when the app carries on undisturbed, "fatal" when it stops. */
export function reportError(error: unknown, level: Level = 'error') {
  crashReports.capture(redact(error), severities[level]);
}

let isSignedIn = false;

function setAnonymousUser() {
  if (!isSignedIn) crashReports.setUser({ id: analytics.anonymousId() });
}

/** Called once, before anything is drawn. */
export function initErrorReporting() {
  crashReports.start({ environment: setting('PRODUCTION') ? 'production' : 'staging', clean: redact });
  setAnonymousUser();
  analytics.onAnonymousId(setAnonymousUser);
}

export function setErrorReportingUser(user: Pick<User, 'id' | 'email'>) {
  isSignedIn = true; // until the app starts anew
  const isDebugBuild = Boolean(setting('DEBUG_INFO'));
  crashReports.setUser({ id: String(user.id), ...(isDebugBuild && user.email && { email: user.email }) });
}

export const setErrorReportingMarket = (market: Market) => crashReports.setTag('market', market);
