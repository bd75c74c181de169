import { useIsFocused } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { reportError, trace } from '@/core/telemetry/trace';

import { GroupsUnexpectedError } from '../errors';
import type { FeedItem } from './feed';

interface ScrollToPost {
  items: readonly FeedItem[];
  /** The item to scroll to. It may not have been loaded yet. */
  itemId: number | undefined;
  onDone: () => void;
}

/** Scrolls to the post that a push message is about. Pass `listProps` to the list; `list` then refers to it. */
export function useScrollToPost({ items, itemId, onDone }: ScrollToPost) {
  const list = useRef<FlashListRef<FeedItem>>(null);
  const [isThere, setThere] = useState(false); // `WhileShown` brings the list back a little later than its screen
  const [isDrawn, setDrawn] = useState(false);
  const isFocused = useIsFocused(); // browsers cannot scroll a hidden screen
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
