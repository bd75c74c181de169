import { useImperativeHandle, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import type { UpwardScrollerComponent } from './types';

export const UpwardScroller: UpwardScrollerComponent = ({ ref, onNearStart, header, children, ...props }) => {
  const view = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => ({ scrollToEnd: () => view.current?.scrollToEnd({ animated: true }) }), []);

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

// Browsers count the place in a reversed column from its end: what comes above moves nothing.
const styles = StyleSheet.create({ page: { flexDirection: 'column-reverse' } });
