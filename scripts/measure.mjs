// npm run measure: how quickly the app comes and answers on an old phone with a bad connection, and how large it is.
// Figures to look at, not a test. RUNS sets how often each page is opened.
import { spawnSync } from 'node:child_process';
import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';

import { settings } from './forPatients.mjs';
import { installPackages } from './prepare.mjs';

const { values: asked } = parseArgs({ options: { 'pages-only': { type: 'boolean' }, 'no-build': { type: 'boolean' } } });
installPackages();

const web = 'dist/measure/web';
const phones = 'dist/measure/phones';
const env = { ...process.env, ...settings, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

function run(...args) {
  const { status, stdout, stderr } = spawnSync(process.execPath, args, { env, encoding: 'utf8' });
  if (status === 0) return;
  console.error(stdout, stderr);
  process.exit(status ?? 1);
}

/** Kilobytes of the byte code that a phone loads. */
function phoneBundle(platform) {
  const folder = join(phones, '_expo/static/js', platform);
  const bytes = readdirSync(folder).reduce((sum, file) => sum + statSync(join(folder, file)).size, 0);
  return `${(bytes / 1e6).toFixed(1)} MB`;
}

if (!asked['no-build']) {
  console.log('Building …');
  run('scripts/buildWeb.mjs', web);
  if (!asked['pages-only'])
    run('node_modules/expo/bin/cli', 'export', '--platform', 'android', '--platform', 'ios', '--output-dir', phones);
}
const { status } = spawnSync(process.execPath, ['--import', 'tsx', 'scripts/measurePages.mts', web], {
  env: { ...env, PRODUCTION: '' },
  stdio: 'inherit',
});
if (!asked['pages-only']) console.log(`\nPhone bundles: Android ${phoneBundle('android')}, iOS ${phoneBundle('ios')}   goal: 8 MB`);
process.exit(status ?? 1);
