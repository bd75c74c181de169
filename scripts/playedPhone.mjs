// A phone for scripts/startPhoneBundle.mjs: the globals that React Native's engine has and Node has too, and played native modules.

const nothing = () => {};
const size = { width: 390, height: 844, scale: 3, fontScale: 1, densityDpi: 460 };

/**
 * Takes away what Node's engine has, but React Native's (Hermes 250829098) has not. Where that is not certain, it goes as well:
 * an app that starts without it needs it nowhere.
 */
export const withoutNode = `
  const remove = (from, names) => names.forEach(name => delete from[name]);
  const kept = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'];
  remove(Intl, Object.getOwnPropertyNames(Intl).filter(name => !kept.includes(name)));
  const iterator = Object.getPrototypeOf(Object.getPrototypeOf([].values()));
  remove(iterator, Object.getOwnPropertyNames(iterator));
  remove(Array, ['fromAsync']);
  remove(Map, ['groupBy']);
  remove(Object, ['groupBy']);
  remove(Promise, ['try', 'withResolvers']);
  remove(globalThis, ['Atomics', 'FinalizationRegistry', 'Iterator', 'SharedArrayBuffer', 'Temporal', 'WebAssembly']);
`;

const constants = {
  PlatformConstants: {
    osVersion: '18',
    systemName: 'iOS',
    interfaceIdiom: 'phone',
    Version: 34,
    reactNativeVersion: { major: 0, minor: 85, patch: 3 },
  },
  AppState: { initialAppState: 'active' },
  DeviceInfo: { Dimensions: { window: size, screen: size, windowPhysicalPixels: size, screenPhysicalPixels: size } },
  I18nManager: { isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'sv_SE' },
  NativeRNFBTurboApp: { NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }], FIREBASE_RAW_JSON: '{}' },
  RNCSafeAreaContext: { initialWindowMetrics: { frame: { x: 0, y: 0, ...size }, insets: { top: 59, right: 0, bottom: 34, left: 0 } } },
  SourceCode: { scriptURL: 'file:///main.js' },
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
      if (key === 'getConstants') return () => constants[name] ?? played(`${name} constants`);
      return played(`${name}.${String(key)}`);
    },
    apply: () => (name.endsWith('Async') ? Promise.resolve(null) : played(`${name}()`)),
    construct: () => played(`new ${name}`),
    has: () => true,
  });

const absent = ['EXDevLauncher', 'ExpoGo', 'NativeReactNativeFeatureFlagsCxx', 'PlatformLocalStorage'];
const emptyStorage = {
  multiGet(keys, done) {
    const nothingStored = keys.map(key => [key, null]);
    done(null, nothingStored);
  },
  multiSet: (_pairs, done) => done(null),
  multiRemove: (_keys, done) => done(null),
  getAllKeys: done => done(null, []),
};
const exact = {
  NativeMicrotasksCxx: { queueMicrotask },
  RNC_AsyncSQLiteDBStorage: emptyStorage,
  // Firebase counts the functions of its modules, so these have to be named.
  NativeRNFBTurboMessaging: { getConstants: () => ({}), signalBackgroundMessageHandlerSet: nothing },
};

/** How views made for React Native's older architecture are described; the lists of their names stay out. */
const oldViews = new Proxy({}, { get: (_target, name) => (/ViewManager/.test(name) ? undefined : { NativeProps: {} }) });

/** Runs React's work one piece after another. */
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
  unstable_cancelCallback(task) {
    task.callback = null;
  },
};

/** Keeps what the app draws, root by root. */
const playScreen = (roots, asked) => ({
  createNode(_tag, name, _root, props) {
    asked.add(name);
    return { name, props, children: [] };
  },
  cloneNodeWithNewChildren: (node, children = []) => ({ ...node, children }),
  cloneNodeWithNewProps: (node, props) => ({ ...node, props: { ...node.props, ...props } }),
  cloneNodeWithNewChildrenAndProps: (node, ...given) => {
    const props = given.pop();
    return { ...node, props: { ...node.props, ...props }, children: given[0] ?? [] };
  },
  createChildSet: () => [],
  appendChild: (parent, child) => void parent.children.push(child),
  appendChildToSet: (set, child) => void set.push(child),
  completeRoot: (tag, set) => void roots.set(tag, set),
  registerEventHandler: nothing,
  unstable_DefaultEventPriority: 32,
  unstable_DiscreteEventPriority: 2,
  unstable_ContinuousEventPriority: 8,
  unstable_IdleEventPriority: 268_435_456,
  unstable_getCurrentEventPriority: () => 32,
  measure: (_node, done) => done(0, 0, size.width, size.height, 0, 0),
  measureInWindow: (_node, done) => done(0, 0, size.width, size.height),
  measureLayout: (_node, _other, _failed, done) => done(0, 0, size.width, size.height),
  getBoundingClientRect: () => [0, 0, size.width, size.height],
  setNativeProps: nothing,
  dispatchCommand: nothing,
  sendAccessibilityEvent: nothing,
  setIsJSResponder: nothing,
  configureNextLayoutAnimation: nothing,
});

class Emitter {
  addListener = () => ({ remove: nothing });
  removeListener = nothing;
  emit = nothing;
}

/** The native half of `fetch`: every request gets what the server of this machine answers. */
function playFetch(server) {
  class NativeResponse extends Emitter {
    get status() {
      return this.given.status;
    }
    get _rawHeaders() {
      return [...this.given.headers];
    }
    text() {
      return this.given.text();
    }
  }
  class NativeRequest extends Emitter {
    constructor(response) {
      super();
      this.response = response;
    }
    async start(address, { method, headers }, body) {
      this.response.given = await server.request(address, {
        method,
        headers: headers.map(pair => [...pair]),
        body: body && Buffer.from(body),
      });
    }
    cancel() {}
  }
  return { NativeRequest, NativeResponse };
}

/**
 * The globals of a phone whose app was built with the given settings, and what it notes: native parts asked for, and views drawn.
 * With a server the app reaches it, as the patient whose secrets the phone holds.
 */
export function playPhone(settings, onError, { server, secrets = {} } = {}) {
  const asked = new Set();
  const callable = new Map();
  const roots = new Map();
  const module = name => {
    asked.add(name);
    return absent.includes(name) ? null : (exact[name] ?? played(name));
  };
  const modules = others => new Proxy({}, { get: (_target, name) => (name in others ? others[name] : module(String(name))) });
  const manifest = { name: 'Korvana', slug: 'korvana', version: '3.45.0', extra: settings };

  const globals = {
    setTimeout: (run, ms, ...args) => Number(setTimeout(() => run(...args), ms)),
    setInterval: (run, ms, ...args) => Number(setInterval(() => run(...args), ms)),
    clearTimeout,
    clearInterval,
    requestAnimationFrame: run => Number(setTimeout(() => run(performance.now()), 16)),
    cancelAnimationFrame: clearTimeout,
    nativePerformanceNow: () => performance.now(),
    performance: { now: () => performance.now(), mark: nothing, measure: nothing },
    TextEncoder,
    atob,
    btoa,
    HermesInternal: { getRuntimeProperties: () => ({}), hasPromise: () => true, enablePromiseRejectionTracker: nothing },
    RN$Bridgeless: true,
    RN$registerCallableModule: (name, make) => callable.set(name, make),
    RN$handleException: onError,
    RN$LegacyInterop_UIManager_getConstants: () => oldViews,
    __turboModuleProxy: module,
    __nativeComponentRegistry__hasComponent: () => true,
    nativeModuleProxy: modules({}),
    nativeLoggingHook: nothing,
    nativeFabricUIManager: playScreen(roots, asked),
    nativeRuntimeScheduler: scheduler,
    expo: {
      modules: modules({
        ExpoGo: undefined,
        ExponentConstants: { manifest, executionEnvironment: 'bare' },
        ...(server && { ExpoFetchModule: playFetch(server) }),
        ExpoSecureStore: {
          getValueWithKeyAsync: async key => secrets[key] ?? null,
          setValueWithKeyAsync: async () => {},
          deleteValueWithKeyAsync: async () => {},
        },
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
  globals.global = globals.globalThis = globals;
  return { globals, asked, roots, registry: () => callable.get('AppRegistry')() };
}
