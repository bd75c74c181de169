import { useMemo } from 'react';
import { Platform } from 'react-native';
import { z } from 'zod';

import { useRemoteConfig } from '@/core/root/contexts';
import { useGetStorageValue, useSetStorageValue } from '@/core/storage/hooks';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { store } from '@/platform/store';

const configSchema = z.object({ set2: z.object({ enabled: z.boolean(), day: z.number(), week: z.number() }) });

interface TodayProgress {
  day?: number;
  week?: number;
  dayCompleted?: boolean;
}

/** The day on which a review is asked for, from the service's text; nothing when that is unusable. */
export function parseInAppReview(text: string | undefined) {
  if (!text) return undefined;
  try {
    return configSchema.safeParse(JSON.parse(text)).data?.set2;
  } catch {
    console.warn('error parsing in-app review remote config');
    return undefined;
  }
}

export const shouldDisplayInAppReview = (config: ReturnType<typeof parseInAppReview>, { day, week, dayCompleted }: TodayProgress) =>
  config?.enabled === true && day === config.day && week === config.week && dayCompleted === true;

/** Asks once on each device for a review in the store, on a day that went well. */
export function useInAppReview(progress: TodayProgress) {
  const { in_app_review } = useRemoteConfig();
  const config = useMemo(() => parseInAppReview(in_app_review), [in_app_review]);
  const { data: displayedOn, isPending } = useGetStorageValue('INAPP_REVIEW_DISPLAYED_ON');
  const { mutateAsync: storeDisplayedOn } = useSetStorageValue('INAPP_REVIEW_DISPLAYED_ON');

  async function tryShowInAppReview() {
    const { INAPP_REVIEW_TRIGGERED_ANDROID, INAPP_REVIEW_TRIGGERED_IOS } = AnalyticEvents.REVIEW;
    try {
      if (!(await store.requestReview())) return;
      await storeDisplayedOn(new Date().toISOString());
      analytics.track(Platform.OS === 'android' ? INAPP_REVIEW_TRIGGERED_ANDROID : INAPP_REVIEW_TRIGGERED_IOS);
    } catch {
      console.warn('error caught while trying to show in-app review');
    }
  }

  const { day, week, dayCompleted } = progress;
  const isUndecided = day === undefined || week === undefined || dayCompleted === undefined || isPending;
  return {
    shouldShow: isUndecided ? undefined : !displayedOn && store.canReview() && shouldDisplayInAppReview(config, progress),
    tryShowInAppReview,
  };
}
