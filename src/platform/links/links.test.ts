import { windows } from '../host/windows';
import { links } from './index';

const openTab = vi.fn<() => Window | null>(() => null);

beforeEach(() => {
  openTab.mockClear();
  vi.stubGlobal('open', openTab);
  globalThis.platformPreset = undefined;
  windows.set([]);
});

test.each([
  'javascript:alert(1)',
  'JavaScript:alert(1)',
  ' javascript:alert(1)',
  'java\nscript:alert(1)',
  'data:text/html,hello',
  'file:///etc/passwd',
  'intent://scan/#Intent;end',
  '/profile',
])('%j is never opened, whoever sent it', async address => {
  await expect(links.open(address)).rejects.toThrow();
  expect(openTab).not.toHaveBeenCalled();
});

test('a link that the browser holds back can be opened with a press', async () => {
  await links.open('https://korvana.example/terms');
  expect(windows.get()).toEqual([{ kind: 'link', address: 'https://korvana.example/terms' }]);
});

test('BankID counts as there only on a device that has it', async () => {
  expect(await links.canOpen('bankid:///?autostarttoken=1')).toBe(false);
  globalThis.platformPreset = { links: { canOpen: ['bankid'] } };
  expect(await links.canOpen('bankid:///?autostarttoken=1')).toBe(true);
  await links.open('bankid:///?autostarttoken=1');
});

test('the launch link stays the same until it is forgotten, and then leaves the address bar too', async () => {
  history.replaceState(null, '', '/invite?code=abc#now');
  expect(await links.newestLink()).toContain('/invite?code=abc#now');
  expect(await links.newestLink()).toContain('/invite?code=abc#now');
  links.forgetNewestLink();
  expect(await links.newestLink()).toBeNull();
  expect(location.href).not.toContain('code');
});
