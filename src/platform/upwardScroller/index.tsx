import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { ScrollView, StyleSheet, type ViewStyle } from 'react-native';

import type { UpwardScrollerComponent } from './types';

export const UpwardScroller: UpwardScrollerComponent = ({ ref, onNearStart, header, children, ...props }) => {
  const view = useRef<ScrollView>(null);
  const newest = useRef<Element[]>([]);
  useImperativeHandle(ref, () => ({ scrollToEnd: () => view.current?.scrollToEnd({ animated: true }) }), []);

  // What is read away from the end would move up by the height of what comes below it.
  useLayoutEffect(() => {
    const page = view.current as unknown as HTMLElement;
    const before = newest.current;
    const rows = [...page.firstElementChild!.children].slice(-2); // the very last may stay below all that comes
    newest.current = rows;
    const changed = rows.findLastIndex((row, index) => row !== before[index]);
    const held = before[changed];
    const row = rows[changed];
    if (!held?.isConnected || !row || page.scrollTop === 0) return;
    page.scrollTop -= row.getBoundingClientRect().bottom - held.getBoundingClientRect().bottom;
  });

  function look() {
    const { scrollHeight, clientHeight, scrollTop } = view.current as unknown as HTMLElement; // counted from the end, and negative
    if (scrollHeight - clientHeight + scrollTop < 2 * clientHeight) onNearStart();
  }

  return (
    <ScrollView ref={view} {...props} onScroll={look} scrollEventThrottle={100} onContentSizeChange={look} style={styles.page}>
      {header}
      {children}
    </ScrollView>
  );
};

// Browsers count the place in a reversed column from its end: what comes above moves nothing. Some would also hold on to the uppermost
// thing in view, such as a date that moves up to older messages.
const styles = StyleSheet.create({ page: { flexDirection: 'column-reverse', overflowAnchor: 'none' } as ViewStyle });
