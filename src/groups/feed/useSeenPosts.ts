import type { ViewToken } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';

import { useApi } from '@/core/server/useApi';
import { useUpdateStorageValue } from '@/core/storage/hooks';
import { getStorageValue } from '@/core/storage/storage';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { reportError } from '@/core/telemetry/trace';

import { isGroupPost } from '../post';
import { markPostSeen } from '../requests';
import type { FeedItem } from './feed';

const longEnough = 1000;

/** Tells the server which posts the patient has seen: those in full view for a second, once the patient has begun to scroll. */
export function useSeenPosts() {
  const { api } = useApi();
  const { mutateAsync: updateViewed } = useUpdateStorageValue('GROUPS_POSTS_VIEWED');
  const hasScrolled = useRef(false);
  const waiting = useRef(new Map<number, ReturnType<typeof setTimeout>>());
  const seen = useRef(new Set<number>());
  const told = useRef(new Set<number>());

  useEffect(() => {
    const timers = waiting.current;
    return () => timers.forEach(clearTimeout);
  }, []);

  async function tell(id: number) {
    analytics.track(AnalyticEvents.GROUPS.POST_VIEWED);
    if (told.current.has(id)) return;
    told.current.add(id); // at once: the next scroll may come before the answer
    try {
      if ((await getStorageValue('GROUPS_POSTS_VIEWED'))?.includes(id)) return;
      await markPostSeen(api, id);
      await updateViewed((viewed = []) => [...viewed, id]);
    } catch (error) {
      told.current.delete(id);
      reportError(error);
    }
  }
  const tellAll = () => hasScrolled.current && seen.current.forEach(id => void tell(id));

  return {
    begin() {
      if (hasScrolled.current) return;
      hasScrolled.current = true;
      tellAll();
    },
    onViewableItemsChanged({ viewableItems }: { viewableItems: ViewToken<FeedItem>[] }) {
      const inView = new Set(viewableItems.flatMap(({ item }) => (item && isGroupPost(item) && !item.myPost ? item.id : [])));
      for (const [id, timer] of waiting.current) {
        if (inView.has(id)) continue;
        clearTimeout(timer);
        waiting.current.delete(id);
        seen.current.delete(id);
      }
      for (const id of inView) {
        if (waiting.current.has(id)) continue;
        const timer = setTimeout(() => {
          seen.current.add(id);
          tellAll();
        }, longEnough);
        waiting.current.set(id, timer);
      }
    },
  };
}

/** A post that is taller than the list counts once it fills the list. */
export const viewabilityConfig = { viewAreaCoveragePercentThreshold: 95, minimumViewTime: 0 };
