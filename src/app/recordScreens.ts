import type { Route } from '@react-navigation/native';

import type { ScreenTracking } from '@/core/navigation/trackScreen';
import analytics from '@/core/telemetry/analytics';
import { trace } from '@/core/telemetry/trace';

type FocusedRoute = Route<string, object | undefined>;
type AnalyticsRouteParams = { analyticsScreenName?: string; analyticsParams?: Record<string, unknown> } | undefined;

function recordScreenView(route: FocusedRoute, { trackScreen }: ScreenTracking) {
  if (trackScreen === false) return;
  const params = route.params as AnalyticsRouteParams;
  const named = typeof trackScreen === 'string' ? { name: trackScreen } : trackScreen;
  const name = named?.name ?? params?.analyticsScreenName ?? route.name;
  analytics.screen(name, named?.analyticsParams ?? params?.analyticsParams);
}

/** Notes each screen that the patient comes to. Of its parameters only those meant for analytics are noted: others may be private. */
export function createScreenRecorder() {
  let last: FocusedRoute | undefined;
  return (route: FocusedRoute | undefined, options: ScreenTracking) => {
    if (options.trackScreen === null) return;
    const isNew = route?.key !== last?.key || route?.params !== last?.params; // who opens an open screen makes a new record of it
    if (route && isNew) {
      recordScreenView(route, options);
      const data = (route.params as AnalyticsRouteParams)?.analyticsParams;
      trace('navigation', `to: ${route.key}\nfrom: ${last?.key ?? 'none'}`, 'info', { name: route.name, ...data }, 'navigation');
    }
    last = route;
  };
}
