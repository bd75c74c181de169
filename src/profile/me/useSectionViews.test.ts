import { renderHook } from '@testing-library/react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import analytics from '@/core/telemetry/analytics';

import { useSectionViews, type Section } from './useSectionViews';

test('a card counts as viewed once its end has been scrolled into view, and again after it has changed', () => {
  const track = vi.spyOn(analytics, 'track').mockImplementation(() => {});
  const { measure, onScroll } = renderHook(useSectionViews).result.current;
  const lay = (section: Section, y: number, height: number) =>
    measure(section, { nativeEvent: { layout: { x: 0, y, width: 358, height } } } as LayoutChangeEvent);
  function scrollTo(y: number) {
    track.mockClear();
    onScroll({
      nativeEvent: { contentOffset: { x: 0, y }, layoutMeasurement: { width: 390, height: 700 } },
    } as NativeSyntheticEvent<NativeScrollEvent>);
    return track.mock.calls.map(([, properties]) => properties?.section_viewed);
  }

  lay('activity', 100, 200);
  lay('goal', 320, 400);
  expect(scrollTo(10)).toEqual(['activity']);
  expect(scrollTo(20)).toEqual(['goal']);
  expect(scrollTo(300)).toEqual([]);
  lay('goal', 320, 500);
  expect(scrollTo(301)).toEqual(['goal']);
});
