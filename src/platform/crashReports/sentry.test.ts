import type { BrowserOptions, Event } from '@sentry/browser';

import { redact } from '@/core/telemetry/redact';

import { crashReports } from './sentry';

const sent: Event[] = [];
const given: Record<string, unknown>[] = [];

// The phone's package is the browser's one with a native part, whose crumbs join each report after the app's own.
vi.mock('@sentry/react-native', async () => {
  const browser = await import('@sentry/browser');
  const nativeCrumb = { type: 'http', timestamp: 1, data: { url: 'https://native.example.com/me', 'http.query': 'email=a@b.c' } };
  const nativePart = {
    name: 'DeviceContext',
    processEvent: (event: Event) => ({ ...event, breadcrumbs: [nativeCrumb, ...(event.breadcrumbs ?? [])] }),
  };
  const init = (options: BrowserOptions) => {
    given.push({ ...options });
    const own = Array.isArray(options.integrations) ? options.integrations : [];
    const client = browser.init({
      ...options,
      integrations: [...own, nativePart],
      transport: () => ({ send: async () => ({}), flush: async () => true }),
    });
    client?.on('beforeSendEvent', event => sent.push(structuredClone({ ...event, sdkProcessingMetadata: undefined })));
  };
  return { ...browser, init, nativeCrash() {} };
});

beforeAll(() => {
  vi.stubGlobal('platformSettings', { SENTRY_DSN: 'https://0123456789abcdef0123456789abcdef@reports.example.com/1' });
  vi.stubGlobal('fetch', async () => new Response('{}'));
  crashReports.capture(new Error('before the start'), 'warning');
  crashReports.start({ environment: 'staging', clean: redact });
});

const theReport = (message: string) =>
  vi.waitFor(() => {
    const found = sent.find(event => event.exception?.values?.some(({ value }) => value?.startsWith(message)));
    return found ?? expect.fail(`no report of "${message}"`);
  });

test('a report holds neither the query of an address nor a password, whoever left the crumb', async () => {
  await fetch('https://api.example.com/password_resets?email=a@b.c');
  crashReports.breadcrumb({ category: 'app', type: 'default', message: 'sent', data: { form: { password: 'typed' }, week: 3 } });
  console.warn('a@b.c');
  crashReports.capture(new Error('outer', { cause: new TypeError('no answer from https://api.example.com/me?email=a@b.c') }), 'fatal');

  const report = await theReport('outer');
  expect(JSON.stringify(report)).not.toMatch(/a@b\.c|typed/);
  expect(report.breadcrumbs?.flatMap(({ data }) => data ?? [])).toMatchObject([
    { url: 'https://native.example.com/me' },
    { url: 'https://api.example.com/password_resets', status_code: 200 },
    { week: 3 },
  ]);
  expect(report.exception?.values?.map(({ type }) => type).sort()).toEqual(['Error', 'TypeError']);
  expect(report).toMatchObject({ level: 'fatal', environment: 'staging' });
  expect(given).toMatchObject([{ enableNetworkBreadcrumbs: false }]); // crashes of the native part never come by here
});

test('what failed before the start is told, and long texts are cut', async () => {
  expect(await theReport('before the start')).toMatchObject({ level: 'warning' });
  crashReports.capture(new Error(`long ${'x'.repeat(5000)}`));
  expect((await theReport('long')).exception?.values?.[0]?.value).toHaveLength(1024);
});
