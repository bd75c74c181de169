import { useEffect, useImperativeHandle, useRef } from 'react';
import { Keyboard, ScrollView, StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import type { UpwardScrollerComponent } from './types';

export const UpwardScroller: UpwardScrollerComponent = ({
  ref,
  onNearStart,
  onMove,
  header,
  contentContainerStyle,
  children,
  ...props
}) => {
  const view = useRef<ScrollView>(null);
  const place = useRef({ above: 0, height: 0, isAtEnd: true });
  useImperativeHandle(
    ref,
    () => ({
      scrollToEnd() {
        place.current.isAtEnd = true; // Android scrolls before new rows are laid out: `followEnd` then goes on to them
        view.current?.scrollToEnd({ animated: false });
      },
    }),
    [],
  );

  // iPhones make room for the keyboard step by step: the end has moved once it stands.
  useEffect(() => {
    const keyboard = Keyboard.addListener('keyboardDidShow', () => {
      if (place.current.isAtEnd) view.current?.scrollToEnd({ animated: true });
    });
    return () => keyboard.remove();
  }, []);

  function look() {
    const { above, height } = place.current;
    if (height > 0 && above < 2 * height) onNearStart();
  }
  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const { y: above } = contentOffset;
    const { height } = layoutMeasurement;
    const hasMoved = above !== place.current.above; // else only the room has changed
    const isAtEnd = hasMoved ? contentSize.height - height - above < height / 5 : place.current.isAtEnd;
    place.current = { above, height, isAtEnd };
    if (hasMoved) onMove();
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
      scrollEventThrottle={16} // with a longer rest, Android never tells where a quick move has ended
      onLayout={({ nativeEvent }) => {
        place.current.height = nativeEvent.layout.height;
        followEnd();
      }}
      onContentSizeChange={() => {
        followEnd();
        look();
      }}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      maintainVisibleContentPosition={settled}
    >
      <View collapsable={false}>{header}</View>
      {children}
    </ScrollView>
  );
};

/** All but the first two children keep their place: the header may go, and an older row may take over the upper part of the oldest one. */
const settled = { minIndexForVisible: 2 };

const styles = StyleSheet.create({ content: { flexGrow: 1, justifyContent: 'flex-end' } });
