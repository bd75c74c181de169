import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { ScrollView, StyleSheet, type ViewStyle } from 'react-native';

import type { UpwardScrollerComponent } from './types';

export const UpwardScroller: UpwardScrollerComponent = ({ ref, onNearStart, onMove, header, children, ...props }) => {
  const view = useRef<ScrollView>(null);
  const newest = useRef<{ row: Element; height: number }[]>([]);
  const place = useRef(0);
  useImperativeHandle(ref, () => ({ scrollToEnd: () => view.current?.scrollToEnd({ animated: false }) }), []);

  function measure() {
    const page = view.current as unknown as HTMLElement;
    const rows = [...page.firstElementChild!.children].slice(-2); // the very last may stay below all that comes
    newest.current = rows.map(row => ({ row, height: row.getBoundingClientRect().height }));
    return page;
  }

  // New rows at the end would move up what is being read by their height. The row that was the newest until then may change its own.
  useLayoutEffect(() => {
    const before = newest.current;
    const page = measure();
    const changed = newest.current.findLastIndex(({ row }, index) => row !== before[index]?.row);
    const held = before[changed];
    const last = newest.current[changed];
    if (!held?.row.isConnected || !last || page.scrollTop === 0) return;
    page.scrollTop -= last.row.getBoundingClientRect().bottom - held.row.getBoundingClientRect().top - held.height;
    place.current = page.scrollTop;
  });

  function look() {
    const { scrollHeight, clientHeight, scrollTop } = view.current as unknown as HTMLElement; // counted from the end, and negative
    if (scrollHeight - clientHeight + scrollTop < 2 * clientHeight) onNearStart();
  }

  function onScroll() {
    const { scrollTop } = view.current as unknown as HTMLElement;
    if (scrollTop !== place.current) onMove(); // otherwise the list has only kept its place, or reports the last move again after 100 ms
    place.current = scrollTop;
    look();
  }

  function onContentSizeChange() {
    measure(); // a picture has come, or the text is larger
    look();
  }

  return (
    <ScrollView
      ref={view}
      {...props}
      onScroll={onScroll}
      scrollEventThrottle={100}
      onContentSizeChange={onContentSizeChange}
      style={styles.page}
    >
      {header}
      {children}
    </ScrollView>
  );
};

// In a reversed column browsers count the position from the end: rows that come above move nothing. Some would also hold on to the
// uppermost thing in view, such as a date that moves up to older messages.
const styles = StyleSheet.create({ page: { flexDirection: 'column-reverse', overflowAnchor: 'none' } as ViewStyle });
