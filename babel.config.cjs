const { existsSync, readFileSync } = require('fs');
const path = require('path');

const preset = require.resolve('babel-preset-expo', {
  paths: [path.dirname(require.resolve('expo/package.json'))],
});

const directImports = path.join(__dirname, 'design-system/direct-imports.cjs');
const designSystemIndex = readFileSync(path.join(__dirname, 'design-system/index.ts'), 'utf8');
const usesDesignSystem = (file = '') =>
  !file.includes('node_modules') &&
  existsSync(file) &&
  readFileSync(file, 'utf8').includes("'design-system'");

/**
 * With each file the worklets plugin adds the same names to its options once more. Compiled files are kept under the
 * options that they were made with, so tests would find none of them: here the names are added once, and unseen.
 */
function keepForwarding(options) {
  let forwarding;
  return Object.defineProperty(options, 'importForwarding', {
    get: () => forwarding,
    set(names) {
      forwarding ??= names;
    },
  });
}

// The worklets plugin is set up by hand: with `omitNativeOnlyData` the browser is spared
// the source text of every worklet, which only the phone's second runtime reads.
module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  const isTest = api.env('test');
  return {
    presets: [[preset, { worklets: false, reanimated: false }]],
    plugins: [
      directImports,
      ...(isTest ? ['@babel/plugin-transform-dynamic-import'] : []),
      [
        'react-native-worklets/plugin',
        keepForwarding(isWeb ? { omitNativeOnlyData: true, substituteWebPlatformChecks: true } : {}),
      ],
    ],
    // The plugin gets the index only here, so that only these files are compiled anew when it changes.
    overrides: [{ test: usesDesignSystem, plugins: [[directImports, { index: designSystemIndex }]] }],
  };
};
