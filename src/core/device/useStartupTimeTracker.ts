import { useEffect, useRef } from 'react';

import { device } from '@/platform/device';
import { setting } from '@/platform/settings';

import { Status } from '../root/status';
import { updateStorageValue } from '../storage/storage';
import { AnalyticEvents } from '../telemetry/analyticEvents';
import analytics from '../telemetry/analytics';

/** Read only once: when the app starts again in the same process, the time since that began would look like a slow start. */
let bundleLoad: number | undefined;

/** Tells analytics once how long the start took, unless something went wrong on the way. */
export function useStartupTimeTracker(status: Status): void {
  const started = useRef<{ bundleLoadTime: number; at: number }>(undefined);

  useEffect(() => {
    if (status === Status.LOADING) return;
    if (status === Status.NONE) {
      bundleLoad ??= device.msSinceStart();
      started.current = { bundleLoadTime: bundleLoad, at: Date.now() };
      return;
    }
    const start = started.current;
    started.current = undefined;
    if (status !== Status.NORMAL || !start) return;

    const { bundleLoadTime } = start;
    const appLoadTime = Date.now() - start.at;
    analytics.track(AnalyticEvents.PERFORMANCE.STARTUP, { bundleLoad: bundleLoadTime, appLoad: appLoadTime });
    if (setting('DEBUG_INFO') === 'true') {
      void updateStorageValue('STARTUP_TIMES', earlier => [...earlier, { bundleLoadTime, appLoadTime }]).catch(() => {}); // reported there
    }
  }, [status]);
}
