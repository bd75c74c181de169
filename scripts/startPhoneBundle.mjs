// node scripts/startPhoneBundle.mjs dist/ios [NAME=value …]
// Runs an exported phone bundle (scripts/bundlePhone.mjs) with the given settings until the app has drawn its first page, and tells which
// vendors' packages it has loaded. All native modules are played. It finds what bundling alone does not: a package that fails when it is loaded.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import vm from 'node:vm';

const [folder = 'dist/ios', ...given] = process.argv.slice(2);
const scripts = join(folder, '_expo/static/js');
const platform = readdirSync(scripts)[0];
const file = join(
  scripts,
  platform,
  readdirSync(join(scripts, platform)).find(name => name.endsWith('.js')),
);
const extra = Object.fromEntries(given.map(pair => pair.split(/=(.*)/s)));

const size = { width: 390, height: 844, scale: 3, fontScale: 1, densityDpi: 460 };
const nothing = () => {};
const known = {
  PlatformConstants: {
    osVersion: '18',
    systemName: 'iOS',
    interfaceIdiom: 'phone',
    Version: 34,
    reactNativeVersion: { major: 0, minor: 85, patch: 3 },
  },
  DeviceInfo: { Dimensions: { window: size, screen: size, windowPhysicalPixels: size, screenPhysicalPixels: size } },
  SourceCode: { scriptURL: 'file:///main.js' },
  NativeRNFBTurboApp: { NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }], FIREBASE_RAW_JSON: '{}' },
  I18nManager: { isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'sv_SE' },
  AppState: { initialAppState: 'active' },
};

/** A native module that knows every function and answers with more of the same. */
const played = name =>
  new Proxy(function native() {}, {
    get(target, key) {
      if (key === Symbol.toPrimitive || key === 'toString') return () => name;
      if (key === Symbol.iterator) return function* none() {};
      if (key === 'then') return undefined;
      if (key === 'length') return 0;
      if (key === 'prototype') return target.prototype;
      if (key === 'getConstants') return () => known[name] ?? played(`${name} constants`);
      return played(`${name}.${String(key)}`);
    },
    apply: () => (name.endsWith('Async') ? Promise.resolve(null) : played(`${name}()`)),
    construct: () => played(`new ${name}`),
    has: () => true,
  });

const absent = /^(EXDevLauncher|ExpoGo|NativeReactNativeFeatureFlagsCxx)$/;
const special = {
  // Firebase counts the functions of its modules, so these have to be named.
  NativeRNFBTurboMessaging: { getConstants: () => ({}), signalBackgroundMessageHandlerSet() {} },
  NativeMicrotasksCxx: { queueMicrotask },
  RNCAsyncStorage: {
    multiGet: (keys, done) => done(null, keys.map(key => [key, null])),
    multiSet: (_pairs, done) => done(null),
    multiRemove: (_keys, done) => done(null),
    getAllKeys: done => done(null, []),
  },
};
const asked = new Set();
const module = name => {
  asked.add(name);
  return absent.test(name) ? null : (special[name] ?? played(name));
};
const modules = others => new Proxy({}, { get: (_target, name) => (name in others ? others[name] : module(String(name))) });
class Emitter {
  addListener = () => ({ remove: nothing });
  removeListener = nothing;
  emit = nothing;
}

const views = new Map();
const clone = (node, changes) => ({ ...node, ...changes });
const drawn = { root: [] };
const ui = {
  createNode(tag, name, _root, props) {
    views.set(name, (views.get(name) ?? 0) + 1);
    return { tag, name, props, children: [] };
  },
  cloneNodeWithNewChildren: (node, children = []) => clone(node, { children }),
  cloneNodeWithNewProps: (node, props) => clone(node, { props: { ...node.props, ...props } }),
  cloneNodeWithNewChildrenAndProps: (node, children, props) =>
    Array.isArray(children) ? clone(node, { children, props: { ...node.props, ...props } }) : clone(node, { children: [], props: { ...node.props, ...children } }),
  createChildSet: () => [],
  appendChild: (parent, child) => (parent.children.push(child), parent),
  appendChildToSet: (set, child) => set.push(child),
  completeRoot: (_root, set) => (drawn.root = set),
  registerEventHandler: nothing,
  unstable_DefaultEventPriority: 32,
  unstable_DiscreteEventPriority: 2,
  unstable_ContinuousEventPriority: 8,
  unstable_IdleEventPriority: 268435456,
  unstable_getCurrentEventPriority: () => 32,
  measure: (_node, done) => done(0, 0, 390, 100, 0, 0),
  measureInWindow: (_node, done) => done(0, 0, 390, 100),
  measureLayout: (_node, _other, _failed, done) => done(0, 0, 390, 100),
  getBoundingClientRect: () => [0, 0, 390, 100],
  setNativeProps: nothing,
  dispatchCommand: nothing,
  sendAccessibilityEvent: nothing,
  setIsJSResponder: nothing,
  configureNextLayoutAnimation: nothing,
};

/** Runs React's work one piece after another, as the phone's own scheduler does. */
const scheduler = {
  unstable_ImmediatePriority: 1,
  unstable_UserBlockingPriority: 2,
  unstable_NormalPriority: 3,
  unstable_LowPriority: 4,
  unstable_IdlePriority: 5,
  unstable_getCurrentPriorityLevel: () => 3,
  unstable_now: () => performance.now(),
  unstable_shouldYield: () => false,
  unstable_requestPaint: nothing,
  unstable_scheduleCallback(_priority, callback) {
    const task = { callback };
    setImmediate(function run() {
      const more = task.callback?.(false);
      if (typeof more !== 'function') return;
      task.callback = more;
      setImmediate(run);
    });
    return task;
  },
  unstable_cancelCallback: task => (task.callback = null),
};

const errors = [];
const callable = new Map();
const phone = {
  console: { ...console, log: nothing, info: nothing, debug: nothing, warn: console.log, error: console.log },
  setTimeout: (run, ms, ...args) => Number(setTimeout(run, ms, ...args)),
  setInterval: (run, ms, ...args) => Number(setInterval(run, ms, ...args)),
  clearTimeout,
  clearInterval,
  requestAnimationFrame: run => Number(setTimeout(() => run(performance.now()), 16)),
  cancelAnimationFrame: clearTimeout,
  performance: { now: () => performance.now(), mark: nothing, measure: nothing },
  nativePerformanceNow: () => performance.now(),
  TextEncoder,
  atob,
  btoa,
  HermesInternal: { getRuntimeProperties: () => ({}), hasPromise: () => true, enablePromiseRejectionTracker: nothing },
  RN$Bridgeless: true,
  RN$registerCallableModule: (name, make) => callable.set(name, make),
  RN$handleException: (error, isFatal) => isFatal && errors.push(error), // the others are written to the console only
  RN$LegacyInterop_UIManager_getConstants: () => ({}),
  RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
  __turboModuleProxy: module,
  nativeModuleProxy: modules({}),
  nativeLoggingHook: nothing,
  nativeFabricUIManager: ui,
  nativeRuntimeScheduler: scheduler,
  __nativeComponentRegistry__hasComponent: () => true,
  expo: {
    modules: modules({
      ExpoGo: undefined,
      ExponentConstants: { manifest: { name: 'Korvana', slug: 'korvana', version: '3.45.0', extra }, executionEnvironment: 'bare' },
      ExpoUpdates: { manifest: {}, isEnabled: false, addListener: nothing, removeListeners: nothing },
    }),
    EventEmitter: Emitter,
    NativeModule: Emitter,
    SharedObject: Emitter,
    SharedRef: Emitter,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    uuidv4: () => 'id',
    uuidv5: () => 'id',
  },
};
phone.global = phone.globalThis = phone;

process.on('unhandledRejection', e => console.log('UNHANDLED', e?.stack?.split('\n').slice(0, 8).join('\n') ?? e));
process.on('uncaughtException', e => console.log('UNCAUGHT', e?.stack?.split('\n').slice(0, 8).join('\n') ?? e));
try {
  vm.runInContext(readFileSync(file, 'utf8'), vm.createContext(phone), { filename: file });
  callable.get('AppRegistry')().runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });
} catch (error) {
  errors.push(error);
}
await new Promise(done => setTimeout(done, 5000));
if (!errors.length && !callable.has('AppRegistry')) errors.push(new Error('The bundle registered no app'));
for (const error of errors) console.error(error?.stack?.split('\n').slice(0, 8).join('\n') ?? error);
console.log([...asked].sort().join(' '));
console.log(views);
const write = (node, depth = 0) => {
  console.log(' '.repeat(depth) + node.name, node.props?.text ?? '');
  node.children.forEach(child => write(child, depth + 1));
};
drawn.root.forEach(n => write(n));
console.log(`${platform}: ${errors.length ? 'FAILED' : 'the app would be drawn'}`);
process.exit(errors.length ? 1 : 0);
