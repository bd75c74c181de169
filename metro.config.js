const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

config.resolver.assetExts.push('woff2');

// Parts of packages that the app never calls, but that would come with its first page.
const unused = [
  { within: '/zod/', files: /\/(locales\/index|json-schema-generator|json-schema-processors|from-json-schema|compile)\.c?js$/ },
  { within: '/react-native-web/', files: /\/Animated(FlatList|SectionList)$/ },
];
const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) =>
  unused.some(({ within, files }) => context.originModulePath.includes(within) && files.test(name))
    ? { type: 'empty' }
    : (resolveRequest ?? context.resolveRequest)(context, name, platform);

// The settings of a build are written into its code, but Metro's cache does not look at them:
// without this line a build keeps the values of an earlier one.
config.cacheVersion = JSON.stringify(require('./app.config.js')().extra);

module.exports = config;
