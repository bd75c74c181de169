// node --import tsx scripts/startPhoneBundle.mjs dist/ios [NAME=value …]
// Runs an exported phone bundle (expo export --no-bytecode --no-minify --source-maps) as a build with the given settings would start: until
// the app has drawn its first page and fetched the code of all others. Native modules are played. It finds what bundling alone does not:
// a module that fails when it is loaded, and a vendor's package that is used without its key, or left out despite it.
// When the app talks to this machine, a patient has signed in, and all screens are drawn as well.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import vm from 'node:vm';

import { createApp } from '../server/app.ts';
import { samples } from '../src/app/routes.samples.ts';
import { playPhone, withoutNode } from './playedPhone.mjs';

const [folder = 'dist/ios', ...given] = process.argv.slice(2);
const settings = Object.fromEntries(given.map(pair => pair.split(/=(.*)/s)));
const [platform] = readdirSync(join(folder, '_expo/static/js'));
const scripts = join(folder, '_expo/static/js', platform);
const file = join(
  scripts,
  readdirSync(scripts).find(name => name.endsWith('.js')),
);

// The native half: modules and views.
const facilities = [
  { name: 'cards', key: 'STRIPE_PUBLISHABLE_KEY', vendor: '@stripe/stripe-react-native', native: /stripe/i },
  { name: 'crashReports', key: 'SENTRY_DSN', vendor: '@sentry/react-native', native: /sentry/i },
  { name: 'analytics', key: 'SEGMENT_WRITE_KEY', vendor: '@segment/analytics-react-native', native: /^(AnalyticsReactNative|Sovran)$/ },
  { name: 'experiments', key: 'OPTIMIZELY_SDK_KEY', vendor: '@optimizely/optimizely-sdk' },
  { name: 'attribution', key: 'ADJUST_APP_TOKEN', vendor: 'react-native-adjust', native: /adjust/i },
  { name: 'push', key: 'FIREBASE', vendor: '@react-native-firebase/messaging', native: /RNFB.*Messaging/ },
  { name: 'remoteConfig', key: 'FIREBASE', vendor: '@react-native-firebase/remote-config', native: /RNFB.*Config/ },
  { name: 'videoRoom', vendor: '@twilio/video-react-native-sdk', native: /TwilioVideo|TW\w*Video/ },
  { name: 'voiceLine', vendor: '@twilio/voice-react-native-sdk', native: /TwilioVoice/ },
];
// Calls have no key: their stand-in works while the app talks to this machine.
const talksToThisMachine = /\/\/localhost\b/.test(settings.API_ROOT);

/** With this machine's server a patient has signed in. */
function signIn(name) {
  const server = createApp();
  const { id_token, refresh_token } = server.tokens.issue(server.world.byEmail(`${name}@example.com`));
  const secrets = { AUTHENTICATION_HEADERS: { Authorization: `JWT ${id_token}` }, REFRESH_TOKEN: refresh_token };
  return { server, secrets: Object.fromEntries(Object.entries(secrets).map(([key, value]) => [key, JSON.stringify(value)])) };
}

const errors = new Map();
/** When a module fails, those that need it fail as well: only the first one is told. */
function fail(error, where = 'while running') {
  if (!errors.has(error)) errors.set(error, `${where}: ${error?.stack?.split('\n').slice(0, 6).join('\n') ?? error}`);
}
process.on('uncaughtException', error => fail(error));
process.on('unhandledRejection', error => fail(error, 'uncaught promise'));

// The map names the bundle's modules in the order in which they are defined.
const { sources } = JSON.parse(readFileSync(`${file}.map`, 'utf8'));
const paths = sources.slice(sources.indexOf('/index.js'));
const ids = new Map();
const loaded = new Set();
const patient = talksToThisMachine ? signIn('today') : undefined;
const phone = playPhone(settings, (error, isFatal) => (isFatal || error?.isComponentError) && fail(error), patient);
let defineModule;
Object.defineProperty(phone.globals, '__d', {
  set(define) {
    defineModule = (factory, id, dependencies) => {
      const path = paths[ids.size];
      ids.set(path, id);
      const load = (...args) => {
        loaded.add(path);
        try {
          factory(...args);
        } catch (error) {
          fail(error, path);
          throw error;
        }
      };
      define(load, id, dependencies);
    };
  },
  get: () => defineModule,
});

const texts = ({ props, children }) => [props?.text ?? [], children.map(texts)].flat(Infinity);
const isScreen = ({ name, props }) => /^RNS(Modal)?Screen$/.test(name) && props.activityState !== 0;
const screens = node => [...(isScreen(node) ? [node] : []), ...node.children.flatMap(screens)];
const front = () => (phone.roots.get(1) ?? []).flatMap(screens).slice(-1);
const shown = () => front().flatMap(texts);
let firstWords = [];
let drawn = 0;

const hasPage = node => node.name === 'RNCWebView' || node.children.some(hasPage);
const isText = name => /Text/.test(name);
/** Browsers show words that stand outside of a text; phones do not. */
const strayWords = node =>
  node.children.flatMap(child => (child.name === 'RCTRawText' && !isText(node.name) ? child.props.text : strayWords(child)));

// The first closes the account as soon as it opens; the sample of the second is for browsers only.
const leftOut = /^(CloseAccount|GenericDialog)$/;

/** Opens every screen that this patient can have. */
async function drawScreens(navigation) {
  const { go } = phone.globals.__r(ids.get('/src/core/navigation/go.ts'));
  const home = navigation.getRootState();
  for (const [name, given] of Object.entries(samples)) {
    for (const { patient = 'today', settings: special, params } of [given].flat()) {
      const place = params?.screen ?? name;
      if (patient !== 'today' || special || leftOut.test(place)) continue;
      go(navigation, name, params);
      await wait(100);
      let before = '';
      const isDrawn = () => front().some(hasPage) || (before !== '' && before === shown().join());
      for (let tries = 0; !isDrawn(); tries++) {
        if (tries === 150) throw new Error(`${place} draws nothing`);
        before = shown().join();
        await wait(100);
      }
      const stray = front().flatMap(strayWords);
      if (stray.length) fail(new Error(`${place} has words outside of a text: ${stray.join(', ')}`));
      drawn += 1;
      navigation.resetRoot(home);
    }
  }
}

async function start() {
  const context = vm.createContext(phone.globals);
  vm.runInContext(withoutNode, context);
  vm.runInContext(readFileSync(file, 'utf8'), context, { filename: file });
  if (ids.size !== paths.length) fail(`the bundle has ${ids.size} modules, its map ${paths.length}`);

  const registry = phone.registry();
  const draw = (name, rootTag, initialProps = {}) => registry.runApplication(name, { rootTag, initialProps, fabric: true });
  let navigation;
  draw('main', 1, { onReady: ready => (navigation = ready) });
  for (let tries = 0; !shown().length; tries++) {
    if (tries === 300 || errors.size) throw new Error('no screen was drawn');
    await wait(100);
  }
  firstWords = shown().slice(0, 4);
  const load = path => phone.globals.__r(ids.get(path));
  for (const path of paths) if (path.startsWith('/src/') && !path.startsWith('/src/platform/')) load(path);

  if (patient) await drawScreens(navigation);

  // The packages for calls are loaded with the first call.
  registry.registerComponent('preview', () => load('/src/platform/videoRoom/index.native.ts').LocalPreview);
  draw('preview', 11, { enabled: true });
  load('/src/platform/voiceLine/index.native.ts').voiceLine.onEnded(() => {});
  await wait(1000); // for what fails a little later
}
await start().catch(error => fail(error));

const report = [`${platform}: the first screen says "${firstWords.join(' | ')}"${patient ? `, and ${drawn} others are drawn` : ''}`];
const widths = [14, 26, 38, 28];
const row = (...cells) =>
  report.push(
    cells
      .map((cell, index) => cell.padEnd(widths[index]))
      .join('')
      .trimEnd(),
  );
row('facility', 'setting', 'package loaded', 'its native half', '');
let isRight = true;
for (const { name, key, vendor, native } of facilities) {
  const isWanted = key ? Boolean(settings[key]) : !talksToThisMachine;
  const setting = key ? `${isWanted ? '' : 'no '}${key}` : `API_ROOT ${isWanted ? 'elsewhere' : 'here'}`;
  const [ownFolder] = vendor.split('/'); // without the key, its partners have to stay away as well
  const isLoaded = [...loaded].some(path => path.startsWith(`/node_modules/${isWanted ? vendor : ownFolder}/`));
  const parts = [...phone.asked].filter(part => native?.test(part));
  const isAsWanted = isLoaded === isWanted && (!native || parts.length > 0 === isWanted);
  row(
    name,
    setting,
    isLoaded ? vendor : '–',
    parts.join(', ') || '–',
    isAsWanted ? '' : `WRONG: ${isWanted ? 'vendor' : 'stand-in'} wanted`,
  );
  isRight &&= isAsWanted;
}
isRight &&= errors.size === 0;
report.push(...errors.values(), `${platform}: ${isRight ? 'ok' : 'FAILED'}`);
console.log(report.join('\n'));
process.exit(isRight ? 0 : 1);
