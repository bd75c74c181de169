import { readdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';

const { missingAddresses } = createRequire(import.meta.url)('../config/settings.js');

/** Settings of a build for patients that leads nowhere: to look at, not to hand out. */
export const settings = {
  PRODUCTION: 'true',
  ...Object.fromEntries(missingAddresses({}).map(name => [name, 'https://service.invalid'])),
};

/** The vendors' keys in the right form: they open nothing. */
export const vendorKeys = {
  STRIPE_PUBLISHABLE_KEY: 'pk_test_sample',
  SENTRY_DSN: 'https://sample@crashes.invalid/1',
  SEGMENT_WRITE_KEY: 'sample',
  OPTIMIZELY_SDK_KEY: 'sample',
  ADJUST_APP_TOKEN: 'sample012345',
  FACEBOOK_APP_ID: '0123456789',
};

/** One text of each of the developers' tools. */
const texts = ['Show developer tools', 'Onboard dummy user', 'Time Travel', 'Debug information', 'Navigate to', 'Loading the catalogue'];

/** Stops a build for patients in which developers' tools are to be found. */
export function assertNoTools(folder) {
  const scripts = readdirSync(folder, { recursive: true }).filter(name => /\.(js|hbc)$/.test(name));
  if (scripts.length === 0) throw new Error(`${folder} holds no scripts`);
  for (const name of scripts) {
    const code = readFileSync(join(folder, name), 'latin1');
    const found = texts.filter(text => code.includes(text));
    if (found.length) throw new Error(`${name} is for patients, but holds the developers' ${found.join(', ')}`);
  }
}
