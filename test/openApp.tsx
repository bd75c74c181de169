import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { go, type Navigation } from '@/core/navigation/go';
import type { Screens, TopRoutes } from '@/core/navigation/routes';
import { setStorageValue } from '@/core/storage/storage';

import type { playServer } from './playServer';

type Server = ReturnType<typeof playServer>;
type Params<N extends keyof TopRoutes> = undefined extends Screens[N] ? [params?: Screens[N]] : [params: Screens[N]];

/** Opens the real app as a signed-in patient, at a screen of the top stack with the home screen below it. Only the server is played. */
export async function openApp<N extends keyof TopRoutes>(server: Server, patient: string | number, name: N, ...[params]: Params<N>) {
  const { authHeaders, refreshToken } = server.signIn(patient);
  await setStorageValue('AUTHENTICATION_HEADERS', authHeaders);
  await setStorageValue('REFRESH_TOKEN', refreshToken);
  const { App } = await import('@/app/App');
  let navigation: Navigation | undefined;
  render(<App onReady={container => (navigation = container)} />);
  await screen.findAllByRole('tab', undefined, { timeout: 20_000 }); // a screen opens from the home screen, as it does for patients
  act(() => navigation && go<keyof TopRoutes>(navigation, name, params));
  const user = userEvent.setup();
  return {
    press: async (button: string | RegExp) => user.click(await screen.findByRole('button', { name: button })),
    type: async (field: string | RegExp, text: string) => user.type(await screen.findByLabelText(field), text),
  };
}
