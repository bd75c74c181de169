import { useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';

export type Section = 'treatmentPlan' | 'activity' | 'goal' | 'pain' | 'function';

/** Tells the analytics which cards were scrolled into view to their end: each once, and again when its size or place has changed. */
export function useSectionViews() {
  const bottoms = useRef(new Map<Section, number>());

  return {
    measure: (section: Section, { nativeEvent: { layout } }: LayoutChangeEvent) => {
      bottoms.current.set(section, layout.y + layout.height);
    },
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const visibleBottom = nativeEvent.contentOffset.y + nativeEvent.layoutMeasurement.height;
      for (const [section, bottom] of bottoms.current) {
        if (bottom > visibleBottom) continue;
        analytics.track(AnalyticEvents.MY_PAGE.SECTION_VIEWED, { section_viewed: section });
        bottoms.current.delete(section);
      }
    },
  };
}
