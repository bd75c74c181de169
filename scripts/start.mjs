// npm start            the local server and the app in a browser; both follow every saved change
// npm start -- --fast  a finished build, served by the local server alone (delete dist/web to build anew)
// PORT and APP_PORT choose the ports, BUILD_FOR_MARKET=US or UK another market, BROWSER=none opens no browser.
import { spawn } from 'node:child_process';
import { existsSync, watch } from 'node:fs';
import { createServer } from 'node:net';

import { checkSettings, installPackages } from './prepare.mjs';

installPackages();
checkSettings();

const fast = process.argv.includes('--fast');
const port = process.env.PORT ?? '3000';
const appPort = fast ? port : (process.env.APP_PORT ?? '8081');
const server = `http://localhost:${port}`;
const expo = 'node_modules/expo/bin/cli';
const roots = { API_ROOT: `${server}/web`, API_V2_ROOT: `${server}/api`, AUTH_API_ROOT: `${server}/auth` };
const tools = process.env.PRODUCTION ? {} : { DEBUG_INFO: 'true' };
const env = { ...roots, ...tools, ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

const isFree = wanted =>
  new Promise(done => {
    const probe = createServer();
    probe.once('error', () => done(false));
    probe.listen(Number(wanted), '127.0.0.1', () => probe.close(() => done(true)));
  });
for (const [name, wanted] of Object.entries(fast ? { PORT: port } : { PORT: port, APP_PORT: appPort })) {
  if (!(await isFree(wanted))) {
    console.error(`Port ${wanted} is taken: stop what uses it, or choose another with ${name}=…`);
    process.exit(1);
  }
}

const children = new Set();
const run = (args, more = {}) => {
  const child = spawn(process.execPath, args, { stdio: 'inherit', env: { ...env, ...more } });
  children.add(child);
  child.on('exit', () => children.delete(child));
  return child;
};
process.on('exit', () => children.forEach(child => child.kill()));
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(0));

const url = `http://localhost:${appPort}`;
async function untilItAnswers(address) {
  const isReady = () =>
    fetch(address)
      .then(({ ok }) => ok)
      .catch(() => false);
  while (!(await isReady())) await new Promise(done => setTimeout(done, 100));
}

/** Open pages load again, so that they show what a changed server answers. */
async function reloadPages() {
  await untilItAnswers(`${server}/dev/patients`);
  const { WebSocket } = await import('ws');
  const metro = new WebSocket(`ws://localhost:${appPort}/message`);
  metro.on('open', () => metro.send(JSON.stringify({ version: 2, method: 'reload' }), () => metro.close()));
  metro.on('error', () => {}); // the app is still starting
}

const serve = more => run(['--import', 'tsx', 'server/main.ts'], { PORT: port, ...more });
if (fast) {
  if (!existsSync('dist/web/index.html')) {
    const status = await new Promise(done => run(['scripts/buildWeb.mjs']).on('exit', done));
    if (status !== 0) process.exit(status ?? 1);
  }
  serve({ WEB_ROOT: 'dist/web' }).on('exit', code => process.exit(code ?? 0));
} else {
  let service = serve();
  let timer;
  const restart = () => {
    service = serve();
    void reloadPages();
  };
  watch('server', { recursive: true }, () => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      service.once('exit', restart);
      if (!service.kill()) restart();
    }, 100);
  });
  // Not `--web`: that ends the whole start where no browser can be opened.
  run([expo, 'start', '--port', appPort]).on('exit', code => process.exit(code ?? 0));
}

await untilItAnswers(url);
console.log(`\nThe app:    ${url}\nThe server: ${server}\n`);
if (process.env.BROWSER !== 'none') {
  const open = { darwin: ['open', url], win32: ['cmd', '/c', 'start', '', url] }[process.platform] ?? ['xdg-open', url];
  spawn(open[0], open.slice(1), { stdio: 'ignore' }).on('error', () => {});
}
