import type { Links } from './types';

/** The package's register and its event, as the two systems fill them. */
const phone = vi.hoisted(() => ({
  registered: null as string | null,
  report: (_event: { url: string }) => {},
}));

vi.mock('expo-linking', () => ({
  openSettings: async () => {},
  getLinkingURL: () => phone.registered,
  clearInitialURL: () => void (phone.registered = null),
  addEventListener: (_type: string, listener: typeof phone.report) => void (phone.report = listener),
}));

let links: Links;
const arrived: string[] = [];
const mail = 'https://app.example.com/#/app/messages';
const other = 'https://app.example.com/#/app/store';

beforeEach(async () => {
  vi.resetModules();
  phone.registered = null;
  arrived.length = 0;
  ({ links } = await import('./index.native'));
  links.onLink(address => arrived.push(address));
});

test('a link that brings the first screen to a script which already runs is found, until it is forgotten', async () => {
  phone.registered = mail;
  expect(await links.newestLink()).toBe(mail);
  links.forgetNewestLink();
  expect(await links.newestLink()).toBeNull();
});

test('the newest link counts, though an iPhone registers only the first of two', async () => {
  phone.registered = mail;
  phone.report({ url: other });
  expect(arrived).toEqual([other]);
  expect(await links.newestLink()).toBe(other);
});

test("the way back from the bank's step is none of the app's links, not even when it launches the app", async () => {
  phone.registered = 'korvana://safepay?payment_intent_client_secret=x';
  phone.report({ url: phone.registered });
  expect(arrived).toEqual([]);
  expect(await links.newestLink()).toBeNull();
});
