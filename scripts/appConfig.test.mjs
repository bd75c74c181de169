import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { rootCertificates } from 'node:tls';

const appConfig = createRequire(import.meta.url)('../app.config.js');

const folder = mkdtempSync(join(tmpdir(), 'korvana-'));
const file = (name, content) => {
  writeFileSync(join(folder, name), content);
  return join(folder, name);
};
afterAll(() => rmSync(folder, { recursive: true }));
afterEach(() => vi.unstubAllEnvs());

const certificate = readFileSync('scripts/sampleCertificate.pem', 'utf8');
const forPhones = {
  GOOGLE_SERVICES_ANDROID: file('services.json', '{"package_name":"com.korvana.patient"}'),
  GOOGLE_SERVICES_IOS: file('services.plist', '<string>com.korvana.patient</string>'),
  UPDATES_URL: 'https://updates.example.com',
  UPDATES_CERTIFICATE: file('certificate.pem', certificate),
  LINK_DOMAINS: 'app.example.com,www.example.com',
};
const configure = settings => {
  for (const [name, value] of Object.entries(settings)) vi.stubEnv(name, value);
  return appConfig();
};

test('the app learns that Firebase is there, but nothing that only its build needs', () => {
  expect(configure(forPhones).extra).toEqual({ buildNumber: '1', FIREBASE: 'true' });
});

test.each([
  [{ FIREBASE: 'true' }, 'FIREBASE follows from GOOGLE_SERVICES_ANDROID and GOOGLE_SERVICES_IOS'],
  [{ ...forPhones, GOOGLE_SERVICES_IOS: '' }, 'GOOGLE_SERVICES_IOS is missing'],
  [{ ...forPhones, GOOGLE_SERVICES_ANDROID: 'nowhere.json' }, 'GOOGLE_SERVICES_ANDROID is "nowhere.json": there is no such file'],
  [{ ...forPhones, BUILD_FOR_MARKET: 'UK' }, 'that file does not hold "com.korvana.patient.uk"'],
  [{ UPDATES_URL: forPhones.UPDATES_URL }, 'UPDATES_CERTIFICATE is missing'],
  [{ ...forPhones, UPDATES_CERTIFICATE: file('web.pem', rootCertificates[0]) }, 'does not hold a valid certificate to sign code with'],
  [{ ...forPhones, UPDATES_CERTIFICATE: file('both.pem', `${certificate}-----BEGIN PRIVATE KEY-----`) }, 'and nothing else'],
  [{ ...forPhones, UPDATES_URL: 'http://updates.example.com' }, 'UPDATES_URL is wrong'],
  [{ SENTRY_DSN: 'https://reports.example.com/1' }, 'SENTRY_DSN is wrong'],
  [{ LINK_DOMAINS: 'https://app.example.com' }, 'LINK_DOMAINS is wrong'],
  [{ LINK_DOMAINS: 'www.example.com', AUTHENTICATION_BANKID_REDIRECT_URL: 'https://app.example.com/' }, 'LINK_DOMAINS lacks the domain'],
  [
    { STRIPE_PUBLISHABLE_KEY: 'sk_live_secret' },
    /^STRIPE_PUBLISHABLE_KEY is wrong: it must be the publishable key, which begins with "pk_"$/,
  ],
])('%o stops the build: %s', (settings, message) => {
  expect(() => configure(settings)).toThrow(message);
});
