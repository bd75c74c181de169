import { randomBytes } from 'node:crypto';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';

import { z } from 'zod';

const file = fileURLToPath(new URL('../.local/settings.json', import.meta.url));
const schema = z.object({ SEED_PASSWORD: z.string().min(8).max(24), SIGNING_KEY: z.string().min(32) });

/** The secrets of this machine: made on the first run, kept outside version control. */
export function localSettings() {
  mkdirSync(dirname(file), { recursive: true });
  const fresh = { SEED_PASSWORD: randomBytes(9).toString('base64url'), SIGNING_KEY: randomBytes(32).toString('hex') };
  try {
    writeFileSync(file, `${JSON.stringify(fresh, null, 2)}\n`, { flag: 'wx', mode: 0o600 });
  } catch (error) {
    if (!(error instanceof Error && 'code' in error && error.code === 'EEXIST')) throw error;
  }
  return schema.parse(JSON.parse(readFileSync(file, 'utf8')));
}
