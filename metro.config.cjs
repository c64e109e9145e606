const config = require('@react-native/metro-config').getDefaultConfig(__dirname);

// Metro takes every file that a package names, used or not: zod names its messages in sixty languages.
config.resolver.resolveRequest = (context, name, platform) =>
  /[\\/]zod[\\/]/.test(context.originModulePath) && /\/locales\/index\.c?js$/.test(name)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

module.exports = config;
