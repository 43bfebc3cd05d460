const { readFileSync } = require('fs');

const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Unused exports can only be left out of modules whose imports are kept as they are written. A module runs when it is
// first used, so that the first screen waits for fewer of them.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// What libraries load at the start of the browser's app, and the app does without: a queue for which the navigation kit
// looks through the whole of react-native, `Animated.FlatList` with its sister, which bring all lists there are, the
// navigation kit's own headers, which every navigator hides by `headerShown: false`, what react-native-screens has for
// phones alone, and the animations of test runs.
// An animated list is made by `Animated.createAnimatedComponent(FlatList)`.
const leftOut = {
  '../InteractionManager': '@react-navigation/stack',
  './components/AnimatedFlatList': 'react-native-web',
  './components/AnimatedSectionList': 'react-native-web',
  './Header/Header.js': '@react-navigation/elements',
  './Header.js': '@react-navigation/stack',
  './components/ScreenStackItem': 'react-native-screens',
  './components/ScreenStackHeaderConfig': 'react-native-screens',
  './components/tabs': 'react-native-screens',
  './flags': 'react-native-screens',
  './AnimatedMock': 'react-native-web',
};
config.resolver.resolveRequest = (context, moduleName, platform) =>
  platform === 'web' && leftOut[moduleName] && context.originModulePath.includes(leftOut[moduleName])
    ? { type: 'empty' }
    : context.resolveRequest(context, moduleName, platform);

// Imports from the design system's index are written out (see babel.config.cjs), and kept like that. So are the settings
// of a build.
const designSystem = ['index.ts', 'direct-imports.cjs'].map((file) =>
  readFileSync(`${__dirname}/design-system/${file}`, 'utf8'),
);
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = [...designSystem, ...settings.sort()].join('');

module.exports = config;
