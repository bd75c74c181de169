import { useState } from 'react';
import { View } from 'react-native';
import type { ScrollView, TextInput, ViewProps } from 'react-native';

import { timeout } from '../timeout';

type Scrollable = Pick<ScrollView, 'scrollTo' | 'scrollToEnd'>;
type Focusable = Pick<TextInput, 'focus'>;
interface Target {
  offset?: number;
  input?: Focusable | null;
}

/** Time for the keyboard and a focused field to find their places. */
const SETTLE_MS = 50;

function createTracker() {
  const targets = new Map<string, Target>();
  let scrollView: Scrollable | null = null;
  const remember = (id: string, part: Target) => void targets.set(id, { ...targets.get(id), ...part });

  return {
    setScrollRef: (view: Scrollable | null) => {
      scrollView = view;
    },
    /** For the `ref` of the input that belongs to a target. */
    captureInputRef: (id: string) => (input: Focusable | null) => remember(id, { input }),
    /** Marks a place to scroll to. Stands directly in the scrolled content. */
    ScrollTargetView: ({ id, onLayout, ...view }: ViewProps & { id: string }) => (
      <View
        {...view}
        onLayout={event => {
          remember(id, { offset: event.nativeEvent.layout.y });
          onLayout?.(event);
        }}
      />
    ),
    scrollTo: async (id: string, focus = false) => {
      const target = targets.get(id);
      if (!target) return;
      if (focus) target.input?.focus();
      await timeout(SETTLE_MS);
      const { offset } = targets.get(id) ?? target;
      if (offset !== undefined) scrollView?.scrollTo({ y: offset, animated: true });
    },
    scrollToEnd: () => scrollView?.scrollToEnd({ animated: true }),
  };
}

/** Brings fields and new content of one scrolled screen into view. Everything given stays the same for the life of the screen. */
export function useScrollTracker() {
  const [tracker] = useState(createTracker);
  return tracker;
}
