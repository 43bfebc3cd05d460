const { readFileSync } = require('fs');

const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Modules run when they are first used: a third less to evaluate before the first frame.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Imports from the design system's index are written out (see babel.config.js), and kept like that.
config.cacheVersion = readFileSync(`${__dirname}/design-system/index.ts`, 'utf8');

module.exports = config;
