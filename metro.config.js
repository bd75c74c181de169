const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

config.resolver.assetExts.push('woff2');

// zod brings its messages in fifty languages; the app shows none of them.
const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) =>
  /locales\/index\.c?js$/.test(name) && context.originModulePath.includes('/zod/')
    ? { type: 'empty' }
    : (resolveRequest ?? context.resolveRequest)(context, name, platform);

// The settings of a build are written into its code, but Metro's cache does not look at them:
// without this line a build keeps the values of an earlier one.
config.cacheVersion = JSON.stringify(require('./app.config.js')().extra);

module.exports = config;
