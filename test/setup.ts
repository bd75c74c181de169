import 'expo-modules-core'; // installs globalThis.expo, which expo-video and others extend when imported
import { cleanup } from '@testing-library/react';

import './computedStyle';

// What jsdom lacks and react-native-web asks for.
window.matchMedia ??= media =>
  ({
    media,
    matches: false,
    onchange: null,
    addListener() {},
    removeListener() {},
    addEventListener() {},
    removeEventListener() {},
    dispatchEvent: () => false,
  }) as MediaQueryList;
globalThis.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

afterEach(cleanup);
