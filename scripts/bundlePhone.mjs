// node scripts/bundlePhone.mjs ios
// Makes the bundle of one phone, android or ios, as patients would get it, to see what is in it and that it starts: without the vendors'
// keys, and with all of them.
import { spawn, spawnSync } from 'node:child_process';

import { assertNoTools, settings, vendorKeys } from './forPatients.mjs';

const [platform] = process.argv.slice(2);
const folder = `dist/${platform}`;
const args = ['export', '--platform', platform, '--output-dir', folder, '--no-bytecode', '--no-minify', '--source-maps'];
const env = { ...process.env, DEBUG_INFO: '', ...settings };
const { status } = spawnSync(process.execPath, ['node_modules/expo/bin/cli', ...args], { stdio: 'inherit', env });
if (status !== 0) process.exit(status ?? 1);
assertNoTools(folder);

/** Settings are read when the app starts, so one bundle serves both. */
const start = given =>
  new Promise(done => {
    const pairs = Object.entries({ ...settings, ...given }).map(pair => pair.join('='));
    const command = ['--import', 'tsx', 'scripts/startPhoneBundle.mjs', folder, ...pairs];
    const limit = { timeout: 120_000, killSignal: 'SIGKILL' }; // an app may also never come to rest
    spawn(process.execPath, command, { stdio: 'inherit', ...limit }).on('close', done);
  });
const server = 'http://localhost:3000';
const here = { API_ROOT: `${server}/web`, API_V2_ROOT: `${server}/api`, AUTH_API_ROOT: `${server}/auth` };
const codes = await Promise.all([start(here), start({ ...vendorKeys, FIREBASE: 'true' })]);
process.exit(codes.every(code => code === 0) ? 0 : 1);
