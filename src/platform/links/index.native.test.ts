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

test.each([
  ["the bank's step", 'korvana://safepay?payment_intent_client_secret=x'],
  ['BankID', 'https://app.example.com/'],
])(
  "the way back from %s is none of the app's links and takes the place of none, not even when it launches the app",
  async (_from, back) => {
    const comeBack = () => phone.report({ url: (phone.registered = back) });
    comeBack();
    expect(arrived).toEqual([]);
    expect(await links.newestLink()).toBeNull();

    phone.registered = mail;
    await links.newestLink(); // the sign-in looks, too
    comeBack();
    expect(await links.newestLink()).toBe(mail);
  },
);
