const { readFileSync } = require('fs');

const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Unused exports can only be left out of modules whose imports are kept as they are written.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: false },
});

// The navigation kit does without the queue that it looks for in the whole of react-native, which would bring every
// component there is into the browser.
config.resolver.resolveRequest = (context, moduleName, platform) =>
  platform === 'web' &&
  moduleName === '../InteractionManager' &&
  context.originModulePath.includes('@react-navigation/stack')
    ? { type: 'empty' }
    : context.resolveRequest(context, moduleName, platform);

// Imports from the design system's index are written out (see babel.config.js), and kept like that.
config.cacheVersion = ['index.ts', 'direct-imports.cjs']
  .map((file) => readFileSync(`${__dirname}/design-system/${file}`, 'utf8'))
  .join('');

module.exports = config;
