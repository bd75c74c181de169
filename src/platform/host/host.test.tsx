import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';

import { showAlert } from '../alert';
import { splash } from '../splash';
import { PlatformHost } from './index';

const openHost = () =>
  render(
    <PlatformHost>
      <Text>Today</Text>
    </PlatformHost>,
  );

test('alerts come one after the other, and only a button closes them', async () => {
  const onPress = vi.fn();
  openHost();
  act(() => {
    showAlert('First', 'Read this', [
      { text: 'Later', style: 'cancel' },
      { text: 'Send', onPress },
    ]);
    showAlert('Second');
  });

  fireEvent.keyUp(document, { key: 'Escape' });
  expect(screen.getByRole('alertdialog', { name: 'First' })).toBeTruthy();
  expect(screen.queryByText('Second')).toBeNull();

  fireEvent.click(screen.getByTestId('alertButton-1'));
  expect(onPress).toHaveBeenCalledOnce();
  fireEvent.click(await screen.findByRole('button', { name: 'OK' }));
  await waitFor(() => expect(screen.queryByRole('alertdialog')).toBeNull());
});

test('the start picture goes, and covers the app again before a restart', async () => {
  openHost();
  expect(screen.getByTestId('splash')).toBeTruthy();
  act(() => splash.hide({ fade: true }));
  await waitFor(() => expect(screen.queryByTestId('splash')).toBeNull());
  await act(() => splash.show());
  expect(screen.getByTestId('splash')).toBeTruthy();
});
