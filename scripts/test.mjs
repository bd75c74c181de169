// npm test                  everything that must hold: types, lint, format, unit and component tests, browser journeys
// npm test -- unit lint     only these parts; the parts are types, lint, format, web (the build), unit, sweep, e2e, android, ios, projects
import { spawn, spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

import { installPackages } from './prepare.mjs';

installPackages();

const env = { ...process.env, CI: 'true', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
const bin = name => join('node_modules', '.bin', name);
const commands = {
  types: [bin('tsc'), '--noEmit'],
  lint: [bin('oxlint'), '--type-aware', '--deny-warnings'],
  format: [bin('oxfmt'), '--check'],
  web: [process.execPath, 'scripts/buildWeb.mjs'],
  unit: [bin('vitest'), 'run', '--exclude', 'src/app/sweep/**'],
  sweep: [bin('vitest'), 'run', 'src/app/sweep'],
  e2e: [bin('playwright'), 'test'],
  android: [process.execPath, 'scripts/bundlePhone.mjs', 'android'],
  ios: [process.execPath, 'scripts/bundlePhone.mjs', 'ios'],
  projects: [process.execPath, 'scripts/checkPhoneProjects.mjs'],
};
const all = ['types', 'lint', 'format', 'web', 'unit', 'sweep', 'e2e'];
const asked = process.argv.slice(2);
const wanted = asked[0] === '--with-phones' ? [...all, 'android', 'ios', 'projects'] : asked.length ? asked : all;
const unknown = wanted.filter(name => !commands[name]);
if (unknown.length) {
  console.error(`No part is called ${unknown.join(', ')}: there are ${Object.keys(commands).join(', ')}.`);
  process.exit(1);
}

/** The journeys need a browser; one is never downloaded from elsewhere than the system's packages. */
function ensureBrowser() {
  const names = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
  const paths = (process.env.PATH ?? '').split(delimiter);
  if (process.env.CHROMIUM || names.some(name => paths.some(path => existsSync(join(path, name))))) return;
  const install = 'apt-get update -qq && apt-get install -y -qq chromium chromium-headless-shell';
  if (process.getuid?.() === 0 && spawnSync('sh', ['-c', install], { stdio: 'ignore' }).status === 0) return;
  console.error('The browser journeys need Chromium: install it with your system’s packages, or name a browser in CHROMIUM.');
  process.exit(1);
}

let passed = 0;
let failed = 0;
const run = name =>
  new Promise(done => {
    const started = Date.now();
    const [command, ...args] = commands[name];
    const child = spawn(command, args, { env, shell: process.platform === 'win32' });
    let output = '';
    for (const stream of [child.stdout, child.stderr]) stream.on('data', chunk => (output += chunk));
    child.on('close', code => {
      const seconds = Math.round((Date.now() - started) / 1000);
      const counted = output.match(/^(\d+) passed, (\d+) failed/m);
      if (counted) {
        passed += Number(counted[1]);
        failed += Number(counted[2]);
      }
      if (code && !Number(counted?.[2])) failed += 1;
      if (!code && !counted) passed += 1;
      console.log(`${code ? 'FAILED' : 'ok    '}  ${name} (${seconds} s)${counted ? `: ${counted[0]}` : ''}`);
      if (code) console.log(output);
      done(!code);
    });
  });
const together = names => Promise.all(names.filter(name => wanted.includes(name)).map(run));

if (wanted.includes('e2e')) ensureBrowser();
await together(['types', 'lint', 'format', 'web']);
await together(['unit', 'android']);
await together(['sweep', 'ios', 'projects']);
await together(['e2e']);

console.log(`\n${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
