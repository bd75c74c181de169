// npm start           the local server and the app in a browser; both follow every saved change
// npm start -- --fast  a finished web build served by the local server alone, without following changes
// Neither needs the internet. API_PORT and APP_PORT choose the ports; BROWSER=none opens no browser.
import { spawn } from 'node:child_process';
import { existsSync, watch } from 'node:fs';

const fast = process.argv.includes('--fast');
const apiPort = process.env.API_PORT ?? '4000';
const appPort = fast ? apiPort : (process.env.APP_PORT ?? '8081');
const expo = 'node_modules/expo/bin/cli';
const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_PUBLIC_API_URL: fast ? '' : `http://localhost:${apiPort}` };

const children = new Set();
const run = (args, more = {}) => {
  const child = spawn(process.execPath, args, { stdio: 'inherit', env: { ...env, ...more } });
  children.add(child);
  child.on('exit', () => children.delete(child));
  return child;
};
process.on('exit', () => children.forEach(child => child.kill()));
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(0));

const serve = () => run(['--import', 'tsx', 'server/main.ts'], { PORT: apiPort, WEB_ROOT: 'dist/web' });
if (fast) {
  if (!existsSync('dist/web/index.html')) {
    await new Promise(done => run([expo, 'export', '--platform', 'web', '--output-dir', 'dist/web'], { CI: '1' }).on('exit', done));
  }
  serve();
} else {
  let server = serve();
  let timer;
  watch('server', { recursive: true }, () => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      server.once('exit', () => (server = serve()));
      if (!server.kill()) server = serve();
    }, 100);
  });
  // Not `--web`: that ends the whole start where no browser can be opened.
  run([expo, 'start', '--port', appPort]).on('exit', code => process.exit(code ?? 0));
}

const url = `http://localhost:${appPort}`;
while (
  !(await fetch(url).then(
    answer => answer.ok,
    () => false,
  ))
)
  await new Promise(done => setTimeout(done, 200));
console.log(`\nThe app: ${url}   the server: http://localhost:${apiPort}\n`);
if (process.env.BROWSER !== 'none') {
  const open = { darwin: ['open', url], win32: ['cmd', '/c', 'start', '', url] }[process.platform] ?? ['xdg-open', url];
  spawn(open[0], open.slice(1), { stdio: 'ignore' }).on('error', () => {});
}
