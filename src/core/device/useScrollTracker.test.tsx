import { render, renderHook, screen } from '@testing-library/react';
import { TextInput } from 'react-native';

import { useScrollTracker } from './useScrollTracker';

test('a field is focused at once and scrolled to when it has settled', async () => {
  const { current: tracker } = renderHook(useScrollTracker).result;
  const { ScrollTargetView, captureInputRef } = tracker;
  render(
    <ScrollTargetView id="email">
      <TextInput ref={captureInputRef('email')} aria-label="E-mail" />
    </ScrollTargetView>,
  );
  const scrollTo = vi.fn();
  tracker.setScrollRef({ scrollTo, scrollToEnd: vi.fn() });
  await tracker.scrollTo('unknown', true);
  expect(scrollTo).not.toHaveBeenCalled();

  // jsdom measures nothing, so the layout is reported by hand
  const target = ScrollTargetView({ id: 'email' });
  target.props.onLayout({ nativeEvent: { layout: { y: 120 } } });
  const scrolled = tracker.scrollTo('email', true);
  expect(document.activeElement).toBe(screen.getByLabelText('E-mail'));
  expect(scrollTo).not.toHaveBeenCalled();
  await scrolled;
  expect(scrollTo).toHaveBeenCalledWith({ y: 120, animated: true });
});
