import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { rootCertificates } from 'node:tls';

import { getAppConfig } from '@/core/config/appConfig';
import { getAppTermsOfUseUrl } from '@/core/config/marketRules';
import { bookingRoot, shopAddress, statusPageRoot } from '@/core/config/pages';

import { settings as forPatients } from './forPatients.mjs';

const appConfig = createRequire(import.meta.url)('../app.config.js');

const folder = mkdtempSync(join(tmpdir(), 'korvana-'));
const file = (name, content) => {
  writeFileSync(join(folder, name), content);
  return join(folder, name);
};
afterAll(() => rmSync(folder, { recursive: true }));
afterEach(() => {
  vi.unstubAllEnvs();
  vi.unstubAllGlobals();
});

const certificate = readFileSync('scripts/sampleCertificate.pem', 'utf8');
const forPhones = {
  GOOGLE_SERVICES_ANDROID: file('services.json', '{"package_name":"com.korvana.patient"}'),
  GOOGLE_SERVICES_IOS: file('services.plist', '<string>com.korvana.patient</string>'),
  UPDATES_URL: 'https://updates.example.com',
  UPDATES_CERTIFICATE: file('certificate.pem', certificate),
  LINK_DOMAINS: 'app.example.com,www.example.com',
};
/** As for `openssl req`, whose usual key is of this kind: phones cannot read what it signs. */
const ellipticCertificate = `-----BEGIN CERTIFICATE-----
MIIBnjCCAUSgAwIBAgIUKltbD+ZVofyHa/0ihyrDOdo+Y2EwCgYIKoZIzj0EAwIw
ETEPMA0GA1UEAwwGU2FtcGxlMCAXDTI2MTIyNTEyNTc0MFoYDzIxMjYxMjAxMTI1
NzQwWjARMQ8wDQYDVQQDDAZTYW1wbGUwWTATBgcqhkjOPQIBBggqhkjOPQMBBwNC
AAR4KAt5z8Slw99w4pnRZOhsrxKDk7c9co9x8URtckqg36+MKn7/0ijflW41QUD3
r6lPqBkVAvUmRO2YL1POEnq0o3gwdjAdBgNVHQ4EFgQU6tVslyuEDNDgC4lexIlh
VNDA+T0wHwYDVR0jBBgwFoAU6tVslyuEDNDgC4lexIlhVNDA+T0wDwYDVR0TAQH/
BAUwAwEB/zAOBgNVHQ8BAf8EBAMCB4AwEwYDVR0lBAwwCgYIKwYBBQUHAwMwCgYI
KoZIzj0EAwIDSAAwRQIhAI0tI34n9YHcHvYnAVsLD9C48r7V7TNxbzDE1gvLMDDg
AiA7fw4KFdqyr5N9p6olR5lqFSEoau9tJShNDkaRheOwYg==
-----END CERTIFICATE-----
`;
/** The same certificate, of which nobody says that its key may sign. */
const withoutSigning = certificate.replace(/(?<=-\n)[^-]+/, body => {
  const hex = Buffer.from(body, 'base64').toString('hex');
  return `${Buffer.from(hex.replace('0603551d0f', '0603551d10'), 'hex').toString('base64')}\n`;
});
const configure = settings => {
  for (const [name, value] of Object.entries(settings)) vi.stubEnv(name, value);
  return appConfig();
};

test('the app learns that Firebase is there, but nothing that only its build needs', () => {
  expect(configure(forPhones).extra).toEqual({ buildNumber: '1', FIREBASE: 'true' });
});

test('a build for patients leads to the given addresses alone, and needs the shop’s only where there is one', async () => {
  const { extra } = configure(forPatients);
  vi.stubGlobal('platformSettings', extra);
  const configs = await Promise.all(['SE', 'FR', 'UK'].map(getAppConfig));
  const addresses = [...configs, ...configs.map(getAppTermsOfUseUrl), shopAddress(), statusPageRoot('page'), bookingRoot()];
  expect(JSON.stringify(addresses)).not.toContain('korvana.example');

  expect(configure({ ...forPatients, BUILD_FOR_MARKET: 'UK', SHOP_ROOT: '' }).extra.SHOP_ROOT).toBe('');
  expect(configure({ ...forPatients, API_ROOT: 'http://localhost:3000/web' }).extra.API_ROOT).toBe('http://localhost:3000/web');

  const stores = { APP_STORE_URL: 'itms-apps://apps.apple.com/app/id1', PLAY_STORE_URL: 'market://details?id=com.korvana.patient' };
  expect(configure({ ...forPatients, ...stores }).extra).toMatchObject(stores);
});

test.each([
  [{ FIREBASE: 'true' }, 'FIREBASE follows from GOOGLE_SERVICES_ANDROID and GOOGLE_SERVICES_IOS'],
  [{ ...forPhones, GOOGLE_SERVICES_IOS: '' }, 'GOOGLE_SERVICES_IOS is missing'],
  [{ ...forPhones, GOOGLE_SERVICES_ANDROID: 'nowhere.json' }, 'GOOGLE_SERVICES_ANDROID is "nowhere.json": there is no such file'],
  [{ ...forPhones, BUILD_FOR_MARKET: 'UK' }, 'that file does not hold "com.korvana.patient.uk"'],
  [{ UPDATES_URL: forPhones.UPDATES_URL }, 'UPDATES_CERTIFICATE is missing'],
  ...Object.entries({ web: rootCertificates[0], elliptic: ellipticCertificate, withoutSigning }).map(([name, content]) => [
    { ...forPhones, UPDATES_CERTIFICATE: file(`${name}.pem`, content) },
    `${name}.pem": that file does not hold a valid RSA certificate to sign code with`,
  ]),
  [{ ...forPhones, UPDATES_CERTIFICATE: file('both.pem', `${certificate}-----BEGIN PRIVATE KEY-----`) }, 'and nothing else'],
  [{ ...forPhones, UPDATES_URL: 'http://updates.example.com' }, 'UPDATES_URL is wrong'],
  [{ REMOTE_CONFIG: 'feature_flag_store_enabled' }, 'REMOTE_CONFIG is wrong'],
  [{ ...forPatients, SHOP_ROOT: '', STATUS_PAGE_ROOT: '' }, /missing: STATUS_PAGE_ROOT, SHOP_ROOT$/],
  [{ ...forPatients, PAGES_ROOT: 'http://www.example.com' }, 'PAGES_ROOT is "http://www.example.com"'],
  [{ APP_STORE_URL: 'apps.example.com' }, 'APP_STORE_URL is wrong'],
  [{ INVITE_URL_SETTINGS: 'www.example.com' }, 'INVITE_URL_SETTINGS is "www.example.com"'],
  [{ SENTRY_DSN: 'https://reports.example.com/1' }, 'SENTRY_DSN is wrong'],
  [{ FACEBOOK_APP_ID: '0a1b2c3d4e5f' }, /^FACEBOOK_APP_ID is wrong: it must be the number/],
  [{ LINK_DOMAINS: 'https://app.example.com' }, 'LINK_DOMAINS is wrong'],
  [{ LINK_DOMAINS: 'www.example.com', AUTHENTICATION_BANKID_REDIRECT_URL: 'https://app.example.com/' }, 'LINK_DOMAINS lacks the domain'],
  [
    { STRIPE_PUBLISHABLE_KEY: 'sk_live_secret' },
    /^STRIPE_PUBLISHABLE_KEY is wrong: it must be the publishable key, which begins with "pk_"$/,
  ],
])('%o stops the build: %s', (settings, message) => {
  expect(() => configure(settings)).toThrow(message);
});
