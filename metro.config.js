const { join } = require('node:path');

const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

config.resolver.assetExts.push('woff2');

// Metro hands its files to the whole network, and in this folder lie the passwords of the local server.
const secrets = join(__dirname, '.local').replace(/\W/g, '\\$&');
config.resolver.blockList = [config.resolver.blockList, new RegExp(`^${secrets}`)].flat();

// Every browser and phone that the app supports reads the language of 2020, which is shorter.
const { minifierConfig } = config.transformer;
config.transformer.minifierConfig = { ...minifierConfig, ecma: 2020, compress: { ...minifierConfig?.compress, ecma: 2020, passes: 2 } };

// Parts of packages that the app never calls, but that would come with its first page.
const unused = [
  {
    within: '/zod/',
    files:
      /\/(locales\/index|json-schema-generator|json-schema-processors|(from|to)-json-schema|compile|deep-partial|in-out|compat|coerce)\.c?js$/,
  },
  { within: '/react-native-web/', files: /\/(Animated(FlatList|SectionList|Mock|Modulo|Division|Subtraction|DiffClamp)|DecayAnimation)$/ },
  { within: '/react-native-web/', files: /^inline-style-prefixer\/lib\/plugins\// },
  { within: '/@tanstack/query-core/', files: /\/(hydration|queriesObserver|infiniteQuery(Observer|Behavior)|streamedQuery)\.js$/ },
  { within: '/@tanstack/react-query/', files: /\/(HydrationBoundary|useQueries|useSuspenseQueries)\.js$/ },
  { within: '/@react-native-async-storage/', files: /^merge-options$/ },
  { within: '/react-native-safe-area-context/', files: /\/SafeAreaView$/ }, // the design system has one of its own
  // The app reads links from outside itself, and lists its screens as components.
  {
    within: '/@react-navigation/',
    files:
      /\/(get(StateFromPath|PathFromState|ActionFromState)|validatePathConfig|createStaticNavigation|createStandardNavigationFactories)\.js$/,
  },
  {
    within: '/@react-navigation/',
    files: /\/(HeaderSearchBar|Button|Link|useLinkProps|useLinkTo|useScrollToTop|ServerContainer|DrawerRouter)\.js$/,
  },
];
// In browsers, short files of our own take the place of these packages, of which the app needs very little.
const forBrowsers = {
  'expo-image': 'image.tsx',
  'react-native-svg': 'svg.tsx',
  color: 'color.ts',
  'inline-style-prefixer/lib/createPrefixer': 'prefixer.ts',
  './useLinking': 'useLinking.ts',
  './StaticNavigation.js': 'staticNavigation.ts',
  './RenderStackManager': 'renderStackManager.ts',
};

const src = join(__dirname, 'src');
/** Tools for developers, and what only they use: a build for patients gets an empty module in place of each file. */
const isForDevelopers = ({ filePath = '' }) => filePath.startsWith(src) && /[\\/]developer[\\/]/.test(filePath.slice(src.length));

const own = file => ({ type: 'sourceFile', filePath: join(__dirname, 'src/platform', file) });

const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) => {
  if (unused.some(({ within, files }) => context.originModulePath.includes(within) && files.test(name))) return own('leftOut.js');
  // It checks styles, but only while somebody develops.
  if (!context.dev && name === './validate' && context.originModulePath.includes('/react-native-web/')) return { type: 'empty' };
  if (platform === 'web' && forBrowsers[name]) return own(`web/${forBrowsers[name]}`);
  // A finished page fetches code in its own way.
  if (platform === 'web' && !context.dev && name === config.transformer.asyncRequireModulePath) return own('web/importCode.js');
  const found = (resolveRequest ?? context.resolveRequest)(context, name, platform);
  return process.env.PRODUCTION && isForDevelopers(found) ? { type: 'empty' } : found;
};

// In browsers a module runs when it is first used: all at once would hold up the first page, above all on old phones.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (files, options, dependencies) => {
  const { transform } = await getTransformOptions(files, options, dependencies);
  return { transform: { ...transform, inlineRequires: options.platform === 'web' && !options.dev } };
};

// The settings of a build are written into its code, but Metro's cache does not look at them:
// without this line a build keeps the values of an earlier one.
const { name, extra } = require('./app.config.js')();
config.cacheVersion = JSON.stringify([name, extra]);

module.exports = config;
