import { useImperativeHandle, useRef } from 'react';
import { ScrollView, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import type { UpwardScrollerComponent } from './types';

export const UpwardScroller: UpwardScrollerComponent = ({ ref, onNearStart, header, children, ...props }) => {
  const view = useRef<ScrollView>(null);
  const place = useRef({ above: 0, height: 0, isAtEnd: true });
  useImperativeHandle(ref, () => ({ scrollToEnd: () => view.current?.scrollToEnd({ animated: true }) }), []);

  function look() {
    const { above, height } = place.current;
    if (height > 0 && above < 2 * height) onNearStart();
  }
  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const below = contentSize.height - layoutMeasurement.height - contentOffset.y;
    place.current = { above: contentOffset.y, height: layoutMeasurement.height, isAtEnd: below < layoutMeasurement.height / 5 };
    look();
  }
  function followEnd() {
    if (place.current.isAtEnd) view.current?.scrollToEnd({ animated: false });
  }

  return (
    <ScrollView
      ref={view}
      {...props}
      onScroll={onScroll}
      scrollEventThrottle={100}
      onLayout={({ nativeEvent }) => {
        place.current.height = nativeEvent.layout.height;
        followEnd();
      }}
      onContentSizeChange={() => {
        followEnd();
        look();
      }}
      maintainVisibleContentPosition={belowHeader}
    >
      <View collapsable={false}>{header}</View>
      {children}
    </ScrollView>
  );
};

const belowHeader = { minIndexForVisible: 1 };
