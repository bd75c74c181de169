import { render, screen } from '@testing-library/react';
import { TextInput } from 'react-native';

import { useScrollTracker } from './useScrollTracker';

let tracker: ReturnType<typeof useScrollTracker>;

function Form() {
  tracker = useScrollTracker();
  const { ScrollTargetView, captureInputRef } = tracker;
  return (
    <ScrollTargetView id="email" testID="target">
      <TextInput ref={captureInputRef('email')} aria-label="E-mail" />
    </ScrollTargetView>
  );
}

test('a field is focused at once and scrolled to when it has settled', async () => {
  render(<Form />);
  const scrollTo = vi.fn();
  tracker.setScrollRef({ scrollTo, scrollToEnd: vi.fn() });
  await tracker.scrollTo('unknown', true);
  expect(scrollTo).not.toHaveBeenCalled();

  // jsdom measures nothing, so the layout is reported by hand
  const target = tracker.ScrollTargetView({ id: 'email' });
  target.props.onLayout({ nativeEvent: { layout: { y: 120 } } });
  const scrolled = tracker.scrollTo('email', true);
  expect(document.activeElement).toBe(screen.getByLabelText('E-mail'));
  expect(scrollTo).not.toHaveBeenCalled();
  await scrolled;
  expect(scrollTo).toHaveBeenCalledWith({ y: 120, animated: true });
});
