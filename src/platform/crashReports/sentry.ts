import * as Sentry from '@sentry/react-native';

import { setting } from '../settings';
import { asSent } from './asSent';
import type { CrashReports } from './types';

/** Missing in the package's types, but passed on to its iPhone half, whose breadcrumbs would hold the query of each address. */
const forIphones = { enableNetworkBreadcrumbs: false };

/** What comes before the start waits for it. */
let early: (() => void)[] | undefined = [];
function onceStarted(call: () => void) {
  if (early) early.push(call);
  else call();
}

export const crashReports: CrashReports = {
  start({ environment, clean }) {
    Sentry.init({
      ...forIphones,
      dsn: setting('SENTRY_DSN'),
      environment,
      // Requests go through Expo's `fetch`, which the package does not watch by itself.
      integrations: [Sentry.breadcrumbsIntegration({ fetch: true, console: false })],
      // Cleaned here as well: the native half sends them in crash reports of its own, which `beforeSend` never sees.
      beforeBreadcrumb(crumb) {
        try {
          return asSent(clean(crumb));
        } catch {
          return null;
        }
      },
      beforeSend({ sdkProcessingMetadata, ...report }) {
        return { ...asSent(clean(report)), sdkProcessingMetadata }; // this part stays on the phone, and leads to the whole package
      },
    });
    const waiting = early ?? [];
    early = undefined;
    for (const call of waiting) call();
  },
  breadcrumb: crumb => onceStarted(() => Sentry.addBreadcrumb(crumb)),
  capture: (error, level = 'error') => onceStarted(() => Sentry.captureException(error, { level })),
  setUser: user => onceStarted(() => Sentry.setUser(user)),
  setTag: (name, value) => onceStarted(() => Sentry.setTag(name, value)),
  crashNatively: () => Sentry.nativeCrash(),
};
