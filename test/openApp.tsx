import { act, configure, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { go, type Navigation } from '@/core/navigation/go';
import type { Screens, TopRoutes } from '@/core/navigation/routes';
import { setStorageValue } from '@/core/storage/storage';

import type { playServer } from './playServer';

type Server = ReturnType<typeof playServer>;
type Params<N extends keyof TopRoutes> = undefined extends Screens[N] ? [params?: Screens[N]] : [params: Screens[N]];

/** The whole app is a lot to search through, and its code is compiled on the way: that takes long on a busy machine. */
configure({ asyncUtilTimeout: 60_000 });

/** The app will find the patient signed in when it starts. */
export async function rememberSignIn(server: Server, patient: string | number) {
  const { authHeaders, refreshToken } = server.signIn(patient);
  await setStorageValue('AUTHENTICATION_HEADERS', authHeaders);
  await setStorageValue('REFRESH_TOKEN', refreshToken);
}

/** Takes as long as a person between two presses of one button: a sooner one would count as a slip of the finger. */
function unhurried() {
  const user = userEvent.setup();
  const pressed = new WeakMap<Element, number>();
  const click = async (element: Element) => {
    const early = (pressed.get(element) ?? 0) + 310 - Date.now();
    if (early > 0) await act(() => new Promise(done => setTimeout(done, early)));
    await user.click(element);
    pressed.set(element, Date.now());
  };
  return { ...user, click };
}

/** Opens the real app with nobody signed in, or with whom the storage remembers. */
export async function openFirstScreen(onReady?: (navigation: Navigation) => void) {
  const { App } = await import('@/app/App');
  await act(async () => void render(<App onReady={onReady} />));
  return unhurried();
}

/** Opens the real app as a signed-in patient, at a screen of the top stack with the home screen below it. Only the server is played. */
export async function openApp<N extends keyof TopRoutes>(server: Server, patient: string | number, name: N, ...[params]: Params<N>) {
  await rememberSignIn(server, patient);
  // Last week's summary would come over the screen that the test is about.
  const account = typeof patient === 'number' ? server.world.account(patient) : server.world.byEmail(`${patient}@example.com`);
  if ((name !== 'Home' || params) && account) await setStorageValue('WEEKLY_SUMMARY_LAST_SHOWN_PROTOCOL_WEEK_ID', account.plan.week.id);
  let navigation: Navigation | undefined;
  const user = await openFirstScreen(container => (navigation = container));
  await screen.findAllByRole('tab', { hidden: true }); // a screen opens from the home screen, as it does for patients
  act(() => navigation && go<keyof TopRoutes>(navigation, name, params));
  await waitFor(() => expect(screen.queryAllByTestId('codeAwaited')).toEqual([]));
  return {
    press: async (button: string | RegExp) => user.click(await screen.findByRole('button', { name: button })),
    type: async (field: string | RegExp, text: string) => user.type(await screen.findByLabelText(field), text),
  };
}
