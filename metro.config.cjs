const { readFileSync } = require('fs');

const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Keeps `import` statements as they are written, so that unused exports can be removed. Modules only run when
// they are first used, so that fewer of them delay the first screen.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Modules that libraries load when the web app starts, but that the app doesn't need. Each is only left out
// if the library beside it imports it. They contain:
// - the stack navigator's access to `InteractionManager`, which loads all of react-native
// - `Animated.FlatList` and `Animated.SectionList`, which load all list components
// - the headers of the navigation library, which every navigator hides with `headerShown: false`
// - parts of react-native-screens that only phones use
// - the animations of test runs
//
// To animate a list, use `Animated.createAnimatedComponent(FlatList)`.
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

// Compiled files are cached. They depend on the design system's index (see babel.config.cjs) and on the
// settings of the build, so both are part of the cache version.
const designSystem = ['index.ts', 'direct-imports.cjs'].map((file) =>
  readFileSync(`${__dirname}/design-system/${file}`, 'utf8'),
);
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = [...designSystem, ...settings.sort()].join('');

module.exports = config;
