// Opens the pages of a finished build as an old phone on slow 4G would, and prints the median of each figure.
import type { AddressInfo } from 'node:net';

import { serve } from '@hono/node-server';
import { chromium, devices, type BrowserContext, type Page } from '@playwright/test';
import { Hono } from 'hono';
import { compress } from 'hono/compress';

import { createApp } from '../server/app.ts';
import { withWebBuild } from '../server/webBuild.ts';
import { lightBrowser } from '../test/browser.ts';

const runs = Number(process.env.RUNS ?? 5);
const slow4G = { offline: false, latency: 150, downloadThroughput: (1.6 * 1e6) / 8, uploadThroughput: (0.75 * 1e6) / 8 };
const processorSlowedTimes = 4;

interface Figures {
  'script KB': number;
  'first paint ms': number;
  'usable ms': number;
  'blocked ms': number;
  'tap ms': number;
}
type Goals = Partial<Figures>;

/** What the page itself notes while it opens. `usable` is the moment at which the first button can be pressed. */
function watch(button: string) {
  const notes = { usable: 0, blocked: 0, tap: 0 };
  Object.assign(globalThis, { notes });
  new PerformanceObserver(list => {
    for (const { startTime, duration } of list.getEntries())
      if (!notes.usable || startTime < notes.usable) notes.blocked += Math.max(0, duration - 50);
  }).observe({ type: 'longtask', buffered: true });
  new PerformanceObserver(list => {
    for (const { name, duration } of list.getEntries()) if (name === 'click') notes.tap = Math.max(notes.tap, duration);
  }).observe({ type: 'event', durationThreshold: 16, buffered: true } as PerformanceObserverInit);

  const timer = setInterval(() => {
    const found = document.querySelector(button);
    const { x = 0, y = 0, width = 0, height = 0 } = found?.getBoundingClientRect() ?? {};
    const hit = width ? document.elementFromPoint(x + width / 2, y + height / 2) : null;
    if (!hit || !found?.contains(hit)) return;
    notes.usable = performance.now();
    clearInterval(timer);
  }, 10);
}

async function openPage(context: BrowserContext, url: string, button: string): Promise<Figures> {
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Network.enable');
  await devTools.send('Network.emulateNetworkConditions', slow4G);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: processorSlowedTimes });
  await page.addInitScript(watch, button);
  await page.goto(url, { waitUntil: 'commit' });
  await page.waitForFunction(() => (globalThis as unknown as Noted).notes.usable > 0, undefined, { timeout: 60_000, polling: 100 });
  const opened = await page.evaluate(() => {
    const { usable, blocked } = (globalThis as unknown as Noted).notes;
    const resources = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    // What is fetched ahead for later screens is not counted.
    const scripts = resources.filter(entry => entry.name.endsWith('.js') && entry.initiatorType !== 'link' && entry.responseEnd <= usable);
    return {
      'script KB': scripts.reduce((sum, { transferSize }) => sum + transferSize, 0) / 1000,
      'first paint ms': performance.getEntriesByName('first-contentful-paint')[0]?.startTime ?? 0,
      'usable ms': usable,
      'blocked ms': blocked,
    };
  });
  await tap(page, button);
  const { tap: answered } = await page.evaluate(() => (globalThis as unknown as Noted).notes);
  await page.close();
  return { ...opened, 'tap ms': answered };
}
interface Noted {
  notes: { usable: number; blocked: number; tap: number };
}

/** Pressed once the page has come to rest, as a patient does who has read it. */
async function tap(page: Page, button: string) {
  await page.waitForTimeout(3000);
  await page.locator(button).first().click();
  await page.waitForTimeout(1000);
}

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

function print(title: string, all: Figures[], goals: Goals) {
  console.log(`\n${title}`);
  for (const name of Object.keys(all[0] ?? {}) as (keyof Figures)[]) {
    const goal = goals[name] === undefined ? '' : `   goal: ${goals[name]}`;
    console.log(
      `  ${name.padEnd(16)}${Math.round(median(all.map(figures => figures[name])))
        .toString()
        .padStart(6)}${goal}`,
    );
  }
}

const app = createApp();
const site = new Hono();
site.use(compress()); // as any real server would
const build = withWebBuild(app, process.argv[2] ?? 'dist/web');
site.all('*', c => build.fetch(c.req.raw, c.env));
const server = serve({ fetch: site.fetch, port: Number(process.env.PORT ?? 0), hostname: '127.0.0.1' });
await new Promise(done => server.once('listening', done));
const url = `http://localhost:${(server.address() as AddressInfo).port}`;

const browser = await chromium.launch(lightBrowser());
const newVisitor = () => browser.newContext({ ...devices['iPhone 14'], locale: 'sv-SE' });

const signIn: Figures[] = [];
const firstVisit: Figures[] = [];
const nextVisit: Figures[] = [];
for (let run = 0; run < runs; run += 1) {
  const visitor = await newVisitor();
  signIn.push(await openPage(visitor, url, '[role=button], button'));
  await visitor.close();

  const account = app.world.byEmail('hip@example.com');
  if (!account) throw new Error('the seeded patient is missing');
  const tokens = app.tokens.issue(account);
  const patient = await newVisitor();
  await patient.addInitScript(({ id_token, refresh_token }) => {
    localStorage.setItem('AUTHENTICATION_HEADERS', JSON.stringify({ Authorization: `JWT ${id_token}` }));
    localStorage.setItem('REFRESH_TOKEN', JSON.stringify(refresh_token));
  }, tokens);
  const activity = '[data-testid=activitiesList] :is(button, [role=button])';
  firstVisit.push(await openPage(patient, url, activity));
  nextVisit.push(await openPage(patient, url, activity));
  await patient.close();
}
await browser.close();
server.close();

console.log(`Slow 4G, processor slowed ${processorSlowedTimes} times, median of ${runs}`);
print('Sign-in page, first visit', signIn, { 'script KB': 240, 'first paint ms': 600, 'usable ms': 2500, 'tap ms': 100 });
print('Today, first visit', firstVisit, { 'script KB': 340, 'first paint ms': 600, 'usable ms': 3200, 'tap ms': 100 });
print('Today, with stored scripts', nextVisit, { 'usable ms': 1800, 'tap ms': 100 });
process.exit(0);
