import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';

import { updates } from '@/platform/updates';
import type { WebPageHandle } from '@/platform/webPage';

import { WebView } from './WebView';

const Stack = createNativeStackNavigator();
const handle = createRef<WebPageHandle>();
const Support = () => <WebView ref={handle} url="https://example.com/" />;

test('a web page comes once there is a connection, and another break leaves it as the patient has filled it in', async () => {
  const online = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(true);
  const connect = (isOnline: boolean) =>
    act(async () => {
      online.mockReturnValue(isOnline);
      window.dispatchEvent(new Event(isOnline ? 'online' : 'offline'));
    });
  const page = () => document.querySelector('iframe');
  const load = () => act(async () => void fireEvent.load(page()!));
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Support" component={Support} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  online.mockReturnValue(false);
  await load(); // what the browser itself says of a missing connection
  expect(screen.getByTestId('offlineHeader')).toBeTruthy();
  expect(page()).toBeNull();

  const restart = vi.spyOn(updates, 'restart').mockResolvedValue();
  online.mockReturnValue(true);
  await act(async () => void fireEvent.click(screen.getByRole('button')));
  await load();
  expect(restart).not.toHaveBeenCalled(); // the screen below may hold a half-filled form
  const filledIn = page();
  expect(handle.current).toBeTruthy();
  await connect(false);
  expect(screen.getByTestId('offlineHeader')).toBeTruthy();
  expect(handle.current).toBeNull(); // a phone's back button leaves the hidden page as it is
  await connect(true);
  expect(screen.queryByTestId('offlineHeader')).toBeNull();
  expect(page()).toBe(filledIn);
});
