const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('woff2');

// EXPO_PUBLIC_… values are written into the code, but Metro's cache does not look at them:
// without this line a build keeps the values of an earlier one.
const values = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(Object.fromEntries(values));

module.exports = config;
