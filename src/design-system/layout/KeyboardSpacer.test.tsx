import { act, render, waitFor } from '@testing-library/react';
import { Dimensions, Keyboard, type KeyboardEvent } from 'react-native';

import { KeyboardSpacer } from './KeyboardSpacer';

test('a page is lifted by what the keyboard covers of it, and has all of its room again afterwards', async () => {
  const phone = new Map<string, (event: KeyboardEvent) => void>();
  vi.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    phone.set(name, listener);
    return { remove() {} } as ReturnType<typeof Keyboard.addListener>;
  });
  Keyboard.scheduleLayoutAnimation = () => {}; // browsers have none
  vi.spyOn(Dimensions, 'get').mockReturnValue({ width: 360, height: 800, scale: 2, fontScale: 1 });
  const end = vi.spyOn(HTMLElement.prototype, 'offsetTop', 'get').mockReturnValue(752); // of the page
  const tell = (name: string, screenY: number, height: number) =>
    act(() => phone.get(name)?.({ duration: 0, easing: 'keyboard', endCoordinates: { screenX: 0, screenY, width: 360, height } }));
  const { container } = render(<KeyboardSpacer />);
  const room = () => (container.firstElementChild as HTMLElement).style.height;

  tell('keyboardDidShow', 452, 300);
  await waitFor(() => expect(room()).toBe('300px'));
  tell('keyboardDidHide', 728, 0); // Android leaves the bars out of this place
  expect(room()).toBe('0px');

  end.mockReturnValue(1052); // what cannot give way has pushed it below the display
  tell('keyboardDidShow', 452, 300);
  await waitFor(() => expect(room()).toBe('348px'));
});
