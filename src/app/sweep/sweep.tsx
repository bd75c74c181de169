import { cleanup, render } from '@testing-library/react';
import type { NavigationContainerRef, NavigationState, PartialState } from '@react-navigation/native';
import { QueryClient } from '@tanstack/react-query';

import { go, homeTabs } from '@/core/navigation/go';
import type { RootRoutes, Screens } from '@/core/navigation/routes';
import { clearStorage } from '@/core/storage/storage';
import { fetchOtherScreens } from '@/design-system/layout/lazyScreen';
import { translate } from '@/localisation/translate';
import { windows } from '@/platform/host/windows';

import { rememberSignIn } from '../../../test/openApp';
import { playServer } from '../../../test/playServer';
import type { Sample } from '../../../test/samples';
import { samples } from '../routes.samples';

/** What becomes of every request once the app has started. */
export const failures = {
  offline: () => Promise.reject(new TypeError('Failed to fetch')),
  unavailable: () => Promise.resolve(new Response('{"error":"down"}', { status: 503 })),
  refused: () => Promise.resolve(new Response('{"error":"not signed in"}', { status: 401 })),
  unreadable: () => Promise.resolve(new Response('<html>Welcome to the hotel</html>', { status: 200 })),
  slow: async (answer: () => Promise<Response>) => {
    await new Promise(resolve => setTimeout(resolve, 3000));
    return answer();
  },
};

/** The last question of the start; what comes after it belongs to the screens. */
const lastOfStart = /app_version_checks$/;
const realTurn = setImmediate;

/** Lets everything happen that needs no clock: drawing, and the answers of the played server. */
async function settle(underWay: () => number) {
  for (let quiet = 0; quiet < 4; quiet = underWay() ? 0 : quiet + 1) await new Promise<void>(done => realTurn(done));
}

/** Lays the failure over the played server, from the moment at which the app has started. */
function failAfterStart(failure: keyof typeof failures) {
  const played = fetch;
  let underWay = 0;
  let started = false;
  const answer = async (...request: Parameters<typeof fetch>) => {
    underWay += 1;
    try {
      return await played(...request);
    } finally {
      underWay -= 1;
    }
  };
  vi.stubGlobal('fetch', (...request: Parameters<typeof fetch>) => {
    if (started) return failures[failure](() => answer(...request));
    started = lastOfStart.test(request[0] instanceof Request ? request[0].url : request[0].toString());
    return answer(...request);
  });
  return { begin: () => (started = true), underWay: () => underWay };
}

const hiding = /(display: none|visibility: hidden|opacity: 0|z-index: -1)(;|$)/; // closed tabs lie behind the open one

/** What the patient sees. The test page works styles out so slowly that only the rules which hide something are looked at. */
function allShown(): Element[] {
  const rules = [...document.styleSheets].flatMap(sheet => [...sheet.cssRules]).filter(rule => 'style' in rule) as CSSStyleRule[];
  const hidden = rules.filter(({ style }) => hiding.test(style.cssText)).map(rule => rule.selectorText);
  const isHidden = (element: Element) => {
    const own = element.getAttribute('style') ?? '';
    return hiding.test(own) || (!own.includes('opacity') && element.matches(hidden.join() || 'none'));
  };
  const within = (element: Element): Element[] => (isHidden(element) ? [] : [element, ...[...element.children].flatMap(within)]);
  return within(document.body);
}

/** What stands in front: above the tabs and the tab below them, or in the open tab when nothing lies above. */
function inFront(isTab: boolean) {
  const tabs = document.querySelector('[role=tablist]');
  const place = isTab ? Node.DOCUMENT_POSITION_PRECEDING : Node.DOCUMENT_POSITION_FOLLOWING;
  return allShown().filter(
    element => !tabs || (tabs.compareDocumentPosition(element) & place && !tabs.contains(element) && !element.contains(tabs)),
  );
}

const hasText = ({ childNodes }: Element) => [...childNodes].some(node => node.nodeType === Node.TEXT_NODE && node.textContent?.trim());

function verdict(isTab: boolean): string {
  if (windows.get().length > 0) return 'well'; // an alert that says what is wrong
  const shown = inFront(isTab);
  if (shown.some(element => element.matches('[data-testid=RecoveryView]'))) return 'crash view';
  // All code can be fetched here: what cannot has a mistake of its own.
  if (shown.some(element => element.matches('[data-testid=codeFetchFailed]'))) return 'broken code';
  if (shown.some(element => element.matches('[role=progressbar]:not([aria-valuenow])'))) return 'endless spinner';
  // A title and the ways out of a page are not its content.
  const says = shown.some(
    element => element.matches('input, textarea, iframe') || (hasText(element) && !element.closest('[role=heading]')),
  );
  const waysOut = [translate('TRANSLATION.CLOSE'), translate('TRANSLATION.BACK')];
  const offers = shown.some(
    element => element.matches('button, [role=button]') && !waysOut.includes(element.getAttribute('aria-label') ?? ''),
  );
  return says || offers ? 'well' : 'blank page';
}

/** Whether a tab is in front, or a screen within one. */
function isInTab(state: PartialState<NavigationState> | NavigationState | undefined): boolean {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return route !== undefined && (route.name in homeTabs || isInTab(route.state));
}

async function open(failure: keyof typeof failures, name: keyof Screens, { patient = 'today', settings, params }: Sample<'Home'>) {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'Date'] });
  // Four pictures a second are enough for animations to end.
  vi.stubGlobal('requestAnimationFrame', (draw: FrameRequestCallback) => setTimeout(() => draw(performance.now()), 250));
  vi.stubGlobal('cancelAnimationFrame', clearTimeout);
  vi.stubGlobal('platformSettings', settings);
  const server = playServer();
  if (patient) await rememberSignIn(server, patient);
  const failing = failAfterStart(failure);
  const { App } = await import('../App');
  let container: NavigationContainerRef<RootRoutes> | undefined;
  render(
    <App
      onReady={navigation => {
        failing.begin();
        container = navigation as typeof container;
        go(navigation, name as 'Home', params);
      }}
    />,
  );
  for (let tries = 0; !container && tries < 50; tries += 1) {
    await vi.advanceTimersByTimeAsync(100);
    await settle(failing.underWay);
    if (tries % 10 === 9) await vi.dynamicImportSettled(); // the first start in a language fetches its texts
  }
  for (const [index, step] of [...Array<number>(20).fill(500), ...Array<number>(10).fill(5000)].entries()) {
    await vi.advanceTimersByTimeAsync(step);
    await settle(failing.underWay);
    if (index === 4 || index === 19) await vi.dynamicImportSettled(); // what a screen fetches of its own, such as the chains of questions
  }
  // The test page fetches neither: a frame tells that it has loaded whatever came, a picture that it never will.
  document.querySelectorAll('iframe').forEach(frame => frame.dispatchEvent(new Event('load')));
  document.querySelectorAll('img').forEach(picture => picture.dispatchEvent(new Event('error')));
  await settle(failing.underWay);
  return container ? verdict(isInTab(container.getRootState())) : 'never opened';
}

/** The screen, and the step of its flow. */
const nameOf = (name: string, { params }: Sample<'Home'>) =>
  [name, (params as { screen?: string } | undefined)?.screen].filter(Boolean).join(', ');

/** The developers' pages are fetched late, and show spinners for their own sake. */
const isForPatients = ({ settings }: Sample<'Home'>) => !settings?.DEBUG_INFO;

const cases = Object.entries(samples).flatMap(([name, given]) =>
  ([given].flat() as Sample<'Home'>[]).filter(isForPatients).map(sample => [nameOf(name, sample), name as keyof Screens, sample] as const),
);

/** Opens every screen while the server fails: none may leave the patient with nothing to read or to press. */
export function sweep(when: string, failure: keyof typeof failures) {
  let clients: QueryClient[] = [];

  beforeAll(async () => {
    clients = vi.spyOn(QueryClient.prototype, 'mount').mock.contexts as QueryClient[];
    for (const level of ['warn', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {}); // every failure is told there
    (globalThis as { IS_REACT_ACT_ENVIRONMENT?: boolean }).IS_REACT_ACT_ENVIRONMENT = false;
    await import('../App');
    await fetchOtherScreens();
  }, 180_000); // reads the code of the whole app, five times side by side

  test.each(cases)(
    `${when}, the patient can go on from %s`,
    async (_title, name, sample) => {
      expect(await open(failure, name, sample)).toBe('well');
    },
    30_000,
  );

  afterEach(async () => {
    cleanup();
    clients.forEach(client => client.clear());
    windows.set([]);
    await clearStorage();
    vi.useRealTimers();
    vi.unstubAllGlobals();
  });
}
