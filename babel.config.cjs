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
 * The worklets plugin extends its `importForwarding` option with every file. Compiled files are cached by
 * these options, so tests would never find them in the cache. This function keeps the first value and hides
 * it.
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

// Adds the worklets plugin by hand: `omitNativeOnlyData` leaves the source text of the worklets out of the
// web app. Only phones need it.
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
    // Only files that use the design system get its index as an option. If the index changes, only these are
    // compiled again.
    overrides: [{ test: usesDesignSystem, plugins: [[directImports, { index: designSystemIndex }]] }],
  };
};
