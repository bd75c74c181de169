import { transformAsync } from '@babel/core';
import { defineConfig } from 'vitest/config';

import manifest from './package.json' with { type: 'json' };

// The components run as in the browser build: react-native is react-native-web, and `.web` files come first.
const extensions = ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.jsx', '.js', '.mjs', '.json'];
const native = ['react-native', 'expo', 'expo-updates', 'expo-splash-screen', '@expo/metro-runtime'];
/** Packages of the phones alone: here they are played, never run. */
const forPhones = /adjust|firebase|segment|sentry|stripe|twilio|optimizely|build-properties|get-random-values|text-encoding/;
const bundled = [
  ...Object.keys(manifest.dependencies).filter(name => !native.includes(name) && !forPhones.test(name)),
  'expo-modules-core',
  'react/jsx-runtime',
  'react/jsx-dev-runtime',
  'react-dom/client',
  '@testing-library/react',
  '@testing-library/user-event', // has to share its copy of the toolkit: its presses would otherwise not be waited for
];

/** What packages bring besides JavaScript: pictures count by name only, and some ship Flow sources. */
const packages = {
  name: 'packages',
  resolveId: (id: string) => (/\.(png|jpg|gif|webp|ttf|wasm)$/.test(id) ? `\0asset:${id.split('/').at(-1)}.js` : null),
  load: (id: string) => (id.startsWith('\0asset:') ? `export default ${JSON.stringify(id.slice(7, -3))}` : null),
  async transform(code: string, id: string) {
    if (!id.endsWith('.js') || !code.includes('@flow')) return null;
    const presets = [['@react-native/babel-preset', { disableImportExportTransform: true }]];
    return (await transformAsync(code, { filename: id, babelrc: false, configFile: false, presets }))?.code ?? null;
  },
};

/** Builds run through the React Compiler (`reactCompiler` in app.config.js). What it keeps for too long is to fail here, too. */
const compiler = {
  name: 'react-compiler',
  enforce: 'pre' as const,
  async transform(code: string, id: string) {
    if (!id.startsWith(`${import.meta.dirname}/src/`) || !/\.tsx?$/.test(id)) return null;
    const syntax = ['typescript' as const, ...(id.endsWith('x') ? ['jsx' as const] : [])];
    const options = { babelrc: false, configFile: false, parserOpts: { plugins: syntax }, plugins: ['babel-plugin-react-compiler'] };
    const compiled = await transformAsync(code, { filename: id, sourceMaps: true, ...options });
    return compiled?.code ? { code: compiled.code, map: compiled.map } : null;
  },
};

export default defineConfig({
  define: { __DEV__: 'true', 'process.env.EXPO_OS': '"web"' },
  resolve: {
    alias: [
      { find: /^react-native$/, replacement: 'react-native-web' },
      { find: /^react-native\/Libraries\/.*/, replacement: `${import.meta.dirname}/test/empty.js` },
      { find: /^@\//, replacement: `${import.meta.dirname}/src/` },
    ],
    extensions,
    mainFields: ['browser', 'module', 'main'],
  },
  test: {
    globals: true,
    testTimeout: 120_000, // a busy machine takes long; what waits in vain fails by its own limit
    pool: 'vmThreads', // each file gets fresh modules, at a fraction of the cost of a process for each
    reporters: ['default', './test/count.ts'],
    projects: [
      {
        extends: true,
        plugins: [compiler],
        test: {
          name: 'app',
          environment: 'jsdom',
          env: { APP_MANIFEST: '{"version":"3.45.0"}' }, // a build writes it: groups ask for the version
          include: ['src/**/*.test.{ts,tsx}'],
          setupFiles: ['./test/setup.ts'],
          server: { deps: { inline: [/@segment/] } }, // runs as it is, on the browser's toolkit
          deps: {
            optimizer: {
              client: {
                enabled: true,
                include: bundled,
                rolldownOptions: { shimMissingExports: true, resolve: { extensions }, plugins: [packages] },
              },
            },
          },
        },
      },
      { extends: true, test: { name: 'server', environment: 'node', include: ['{server,scripts}/**/*.test.{ts,mjs}'] } },
    ],
  },
});
