import type { InitialState } from '@react-navigation/native';
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import type { Screens, TopRoutes } from '@/core/navigation/routes';
import { setStorageValue } from '@/core/storage/storage';

import type { playServer } from './playServer';

type Server = ReturnType<typeof playServer>;
type Params<N extends keyof TopRoutes> = undefined extends Screens[N] ? [params?: Screens[N]] : [params: Screens[N]];

const nested = (names: readonly string[], routes: InitialState['routes']): InitialState =>
  names.reduceRight<InitialState>((state, name) => ({ routes: [{ name, state }] }), { index: routes.length - 1, routes });

/** Opens the real app as a signed-in patient, at a screen of the top stack with the home screen below it. Only the server is played. */
export async function openApp<N extends keyof TopRoutes>(server: Server, patient: string | number, name: N, ...[params]: Params<N>) {
  const { authHeaders, refreshToken } = server.signIn(patient);
  await setStorageValue('AUTHENTICATION_HEADERS', authHeaders);
  await setStorageValue('REFRESH_TOKEN', refreshToken);
  const { App } = await import('@/app/App');
  // With keys: what asks for the screen in front finds it before the first step in the app has been taken.
  const screenRoute = { key: name, name, params };
  const routes = name === 'Home' ? [screenRoute] : [{ key: 'Home', name: 'Home' }, screenRoute];
  render(<App startState={nested(['Main', 'Top'], routes)} />);
  const user = userEvent.setup();
  return {
    press: async (button: string | RegExp) => user.click(await screen.findByRole('button', { name: button })),
    type: async (field: string | RegExp, text: string) => user.type(await screen.findByLabelText(field), text),
  };
}
