import { act, render, waitFor } from '@testing-library/react';
import { Dimensions, Keyboard, View, type KeyboardEvent } from 'react-native';

import { KeyboardAwareScrollView } from './KeyboardAwareScrollView.ios';

test('on iPhones, too, what fills a page ends above the keyboard', async () => {
  const listeners: ((event: KeyboardEvent) => void)[] = [];
  vi.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    if (name === 'keyboardDidShow') listeners.push(listener);
    return { remove() {} } as ReturnType<typeof Keyboard.addListener>;
  });
  Keyboard.scheduleLayoutAnimation = () => {}; // browsers have none
  vi.spyOn(Dimensions, 'get').mockReturnValue({ width: 375, height: 667, scale: 2, fontScale: 1 });
  vi.spyOn(HTMLElement.prototype, 'offsetTop', 'get').mockReturnValue(667); // of the page's end
  const { getByTestId } = render(
    <KeyboardAwareScrollView>
      <View testID="question" />
    </KeyboardAwareScrollView>,
  );

  const endCoordinates = { screenX: 0, screenY: 451, width: 375, height: 216 };
  act(() => listeners.forEach(hear => hear({ duration: 0, easing: 'keyboard', endCoordinates })));
  await waitFor(() => expect(getByTestId('question').parentElement?.style.marginBottom).toBe('216px'));
});
