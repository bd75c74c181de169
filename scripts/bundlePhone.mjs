// Makes the bundle of one phone as patients would get it, to see that it can be made and what is in it: android or ios.
import { spawnSync } from 'node:child_process';

import { assertNoTools, settings } from './forPatients.mjs';

const [platform, ...options] = process.argv.slice(2);
const folder = `dist/${platform}`;
const args = ['node_modules/expo/bin/cli', 'export', '--platform', platform, '--output-dir', folder, ...options];
const { status } = spawnSync(process.execPath, args, { stdio: 'inherit', env: { ...process.env, DEBUG_INFO: '', ...settings } });
if (status !== 0) process.exit(status ?? 1);
assertNoTools(folder);
