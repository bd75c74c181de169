import { useIsFocused } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { reportError, trace } from '@/core/telemetry/trace';

import { GroupsUnexpectedError } from '../errors';
import type { FeedItem } from './feed';

interface ScrollToPost {
  items: readonly FeedItem[];
  /** Of the item that is asked for; it may still be on its way. */
  itemId: number | undefined;
  onDone: () => void;
}

/** Brings what a push message is about into view. `list` is the list, once it has `listProps`. */
export function useScrollToPost({ items, itemId, onDone }: ScrollToPost) {
  const list = useRef<FlashListRef<FeedItem>>(null);
  const [isThere, setThere] = useState(false); // a list that rests comes back only after its screen
  const [isDrawn, setDrawn] = useState(false);
  const isFocused = useIsFocused(); // browsers scroll nothing that is covered
  const index = items.findIndex(({ id }) => id === itemId);

  const scroll = useEffectEvent(async () => {
    trace('push', 'scrolling to post', 'debug', { index, scrollToPost: itemId });
    try {
      await list.current?.scrollToIndex({ index, viewPosition: 0.1, animated: true });
      trace('push', 'scrolled to new post', 'debug', { scrollToPost: null });
    } catch (error) {
      reportError(new GroupsUnexpectedError('scroll failed', error), 'warn');
    }
    onDone();
  });
  useEffect(() => {
    if (isThere && isDrawn && isFocused && index >= 0) void scroll();
  }, [isThere, isDrawn, isFocused, index]);

  const ref = useCallback((found: FlashListRef<FeedItem> | null) => {
    list.current = found;
    setThere(found !== null);
  }, []);
  return { list, listProps: { ref, onLoad: () => setDrawn(true) } };
}
