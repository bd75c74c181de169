import { spawn } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { createServer, type AddressInfo } from 'node:net';

import { expect, test as base, type Locator, type Page } from '@playwright/test';

interface Received {
  at: string;
  method: string;
  path: string;
  query: Record<string, string>;
  body: unknown;
  status: number;
  patient: number | null;
}

const secrets = () => JSON.parse(readFileSync('.local/settings.json', 'utf8')) as { SEED_PASSWORD: string };

const freePort = () =>
  new Promise<number>(done => {
    const probe = createServer();
    probe.listen(0, '127.0.0.1', () => {
      const { port } = probe.address() as AddressInfo;
      probe.close(() => done(port));
    });
  });

/** A local server of its own, with a finished build of the app for one market: dist/web, or the one in WEB_ROOT. */
async function startServer(settings: Record<string, string>) {
  const port = await freePort();
  const url = `http://localhost:${port}`;
  const env = { WEB_ROOT: 'dist/web', ...process.env, ...settings, PORT: String(port), AUTH_PORT: '0' };
  const child = spawn(process.execPath, ['--import', 'tsx', 'server/main.ts'], { env, stdio: ['ignore', 'ignore', 'inherit'] });
  const answers = () =>
    fetch(`${url}/dev/patients`).then(
      ({ ok }) => ok,
      () => false,
    );
  while (!(await answers())) await new Promise(done => setTimeout(done, 50));

  const steer = async (method: string, path: string, body?: object) => {
    const headers = { 'Content-Type': 'application/json' };
    const answer = await fetch(`${url}/dev/${path}`, { method, headers, body: body && JSON.stringify(body) });
    const text = await answer.text();
    if (!answer.ok) throw new Error(`${method} /dev/${path}: ${answer.status} ${text}`);
    return text ? (JSON.parse(text) as unknown) : undefined;
  };

  const received = async (method: string, path: string) =>
    (await steer('GET', `requests?${new URLSearchParams({ method, path }).toString()}`)) as Received[];

  const password = secrets().SEED_PASSWORD;
  return {
    url,
    stop: () => child.kill(),
    password,
    /** Signs a seeded patient in, as on another device. */
    async signIn(patient: string) {
      const answer = await fetch(`${url}/auth/sign_in`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify({ username: `${patient}@example.com`, password }),
      });
      return ((await answer.json()) as { result: { id_token: string; refresh_token: string } }).result;
    },
    /** One of the steering calls: `steer('PATCH', 'settings', {…})`. */
    steer,
    /** Decides the next answers of a path. */
    rule: (rule: {
      path: string;
      method?: string;
      status?: number;
      answer?: unknown;
      times?: number;
      delay_ms?: number;
      /** The server does what it is asked first. */
      after?: boolean;
      disconnect?: boolean;
    }) => steer('POST', 'rules', rule),
    received,
    /** What these requests have sent. */
    bodies: async (method: string, path: string) => (await received(method, path)).map(({ body }) => body),
    /** Every request of a patient's app, oldest first, except the polling for calls, which may come at any moment. */
    steps: async (patient: number) =>
      ((await steer('GET', `requests?patient=${patient}`)) as Received[]).filter(({ path }) => !path.endsWith('/last_call')),
  };
}
export type Server = Awaited<ReturnType<typeof startServer>>;

interface Worker {
  market: '' | 'US' | 'UK';
  /** Further settings of the build that the server plays. */
  settings: Record<string, string>;
  server: Server;
}
interface Fixtures {
  /** Opens the app as a seeded patient who is already signed in. */
  openAs: (patient: string, address?: string) => Promise<Page>;
}

export const test = base.extend<Fixtures, Worker>({
  market: ['', { option: true, scope: 'worker' }],
  settings: [{}, { option: true, scope: 'worker' }],
  server: [
    async ({ market, settings }, use) => {
      const server = await startServer({ ...(market && { BUILD_FOR_MARKET: market }), ...settings });
      await use(server);
      server.stop();
    },
    { scope: 'worker' },
  ],
  baseURL: ({ server }, use) => use(server.url),
  page: async ({ page, server }, use) => {
    await server.steer('POST', 'reset');
    // What the page's security header blocks, such as a picture, would otherwise be missing without a sign.
    const keptOut: string[] = [];
    page.on('console', message => {
      if (message.text().includes('Content Security Policy')) keptOut.push(message.text());
    });
    await use(page);
    expect(keptOut).toEqual([]);
  },
  openAs: ({ page, server }, use) =>
    use(async (patient, address = '/') => {
      const { id_token, refresh_token } = await server.signIn(patient);
      await page.addInitScript(
        ([idToken, refreshToken]) => {
          if (sessionStorage.getItem('signedIn')) return; // once: a reload finds what the app has stored itself
          sessionStorage.setItem('signedIn', 'true');
          localStorage.setItem('AUTHENTICATION_HEADERS', JSON.stringify({ Authorization: `JWT ${idToken}` }));
          localStorage.setItem('REFRESH_TOKEN', JSON.stringify(refreshToken));
        },
        [id_token, refresh_token] as const,
      );
      await page.goto(address);
      return page;
    }),
});
export { expect };

/** A seeded patient types their address and password on the first page. */
export async function signIn(page: Page, patient: string, password: string) {
  await press(page, 'Logga in');
  await page.getByTestId('emailInput').fill(`${patient}@example.com`);
  await page.getByTestId('passwordInput').fill(password);
  await page.getByTestId('doLogin').click();
}

/** Closes last week's summary, which covers Today when the app is first opened in a week. */
export const closeSummary = (page: Page) => page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();

const pressedAt = new WeakMap<Page, Map<string, number>>();

/** Presses the button with this name. If it was pressed just now, this first waits for as long as a person would. */
export async function press(page: Page, name: string | RegExp) {
  const times = pressedAt.get(page) ?? new Map<string, number>();
  pressedAt.set(page, times);
  const button = page.getByRole('button', { name });
  await button.waitFor();
  const rest = 350 - (Date.now() - (times.get(String(name)) ?? 0));
  if (rest > 0) await page.waitForTimeout(rest);
  await button.click();
  times.set(String(name), Date.now());
}

/** Presses a button a second time, after the pause that a person makes: a sooner press counts as a slip of the finger. */
export async function pressAgain(button: Locator) {
  await button.page().waitForTimeout(350);
  await button.click();
}

/**
 * Returns a function that taps the place where the target is now. It is told how many seconds after the first tap the browser believes
 * this one to come, so that a double tap stays one on a slow machine.
 */
export async function finger(target: Locator) {
  await target.click({ trial: true });
  await target.page().waitForTimeout(500);
  const { x, y, width, height } = (await target.boundingBox())!;
  const touchPoints = [{ x: x + width / 2, y: y + height / 2 }];
  const start = Date.now() / 1000;
  const touch = await target.page().context().newCDPSession(target.page());
  return async (later: number) => {
    const timestamp = start + later;
    await touch.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints, timestamp });
    await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp });
  };
}

/** Types a card. By its number the local server accepts it, refuses it or asks for the bank's step. */
export async function typeCard(page: Page, number = '4242424242424242') {
  await page.getByLabel(/^(Kortnummer|Card number)$/).fill(number);
  await page.getByLabel(/giltig|expir/i).fill('1230');
  await page.getByLabel(/^(Säkerhetskod|Security code)$/).fill('123');
}

/**
 * Advances the page's clock until something shows, such as a failure after several tries. The page needs `clock.install()` before it
 * opens.
 */
export async function passTime(page: Page, awaited: Locator) {
  while (!(await awaited.isVisible())) {
    await page.clock.runFor(500);
    await page.waitForTimeout(20); // for answers that are on their way
  }
}

/** The patient turns to another tab or app, and comes back. `meanwhile` happens in between. */
export async function leaveAndReturn(page: Page, meanwhile?: () => Promise<unknown>) {
  for (const state of ['hidden', 'visible']) {
    if (state === 'visible') await meanwhile?.();
    await page.evaluate(visibility => {
      // The test browser tells every page that it is visible.
      Object.defineProperty(document, 'visibilityState', { configurable: true, get: () => visibility });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  }
}

interface Outside {
  push: { open(data: object): void };
  links: { arrive(address: string): void };
}

/** The patient taps a notification: one about the physiotherapist's message, unless told otherwise. */
export const tapMessage = (page: Page, message: object = { type: 'new_message' }) =>
  page.evaluate(data => (globalThis as unknown as { platform: Outside }).platform.push.open(data), message);

/** The patient follows a link, as in a mail: to the chat, unless told otherwise. */
export const followLink = (page: Page, place = 'messages') =>
  page.evaluate(
    address => (globalThis as unknown as { platform: Outside }).platform.links.arrive(address),
    `https://app.example.com/#/app/${place}`,
  );

/** Loses one answer: the server handles the next request with this method to the address, but the app never hears of it. */
export async function loseAnswer(page: Page, method: string, address: string) {
  let isLost = false;
  await page.route(address, async route => {
    if (isLost || route.request().method() !== method) return route.fallback();
    isLost = true;
    await route.fetch();
    return route.abort();
  });
}

/** Everything that crash reports, analytics and the messaging service have been told. */
export const telemetry = (page: Page) =>
  page.evaluate(() => {
    const { platform } = globalThis as unknown as { platform: Record<string, { log: () => unknown }> };
    return JSON.stringify(['crashReports', 'analytics', 'customerMessaging'].map(name => platform[name]?.log()));
  });

/** All that must never hold a card number: what the device keeps, what the service was asked, and what others were told. */
export const tracesOf = async (page: Page, server: Server) =>
  JSON.stringify([
    await page.evaluate(() => JSON.stringify([localStorage, sessionStorage])),
    await server.steer('GET', 'requests'),
    await telemetry(page),
  ]);
