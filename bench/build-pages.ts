import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { compressFiles, TREE_SHAKING } from '../scripts/build-web.mjs';
import { mustRun, root } from '../scripts/run.mjs';

/**
 * Builds a separate app from these files, with the libraries of this project. Returns the folder to serve.
 */
async function buildApart(name: string, files: Record<string, string>): Promise<string> {
  const folder = join(root, `dist-${name}`);
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder);
  const all = {
    'package.json': JSON.stringify({ name, version: '1.0.0', main: 'index.js' }),
    'app.json': JSON.stringify({ expo: { name, slug: name, platforms: ['web'] } }),
    ...files,
  };
  for (const [file, content] of Object.entries(all)) writeFileSync(join(folder, file), content);
  const output = join(folder, 'dist');
  await mustRun('expo', ['export', '-p', 'web', '--output-dir', output], TREE_SHAKING, {
    quiet: true,
    cwd: folder,
  });
  compressFiles(output);
  return output;
}

/** Builds an app that only shows one word. The real app is compared with it. */
export const buildEmptyApp = () =>
  buildApart('empty-app', {
    'metro.config.js': `
      const config = require('expo/metro-config').getDefaultConfig(__dirname);
      config.watchFolders = [require('path').join(__dirname, '../node_modules')];
      module.exports = config;
    `,
    'index.js': `
      import '@expo/metro-runtime';
      import { registerRootComponent } from 'expo';
      import { Text, View } from 'react-native';
      registerRootComponent(() => <View><Text testID="ready">Hello</Text></View>);
    `,
  });

/** Builds the pages in `bench/pages`, with the settings of the real app. */
export const buildBenchPages = () =>
  buildApart('bench-pages', {
    'babel.config.js': `module.exports = require('../babel.config.cjs');`,
    'tsconfig.json': JSON.stringify({ extends: '../tsconfig.json' }),
    'metro.config.js': `
      const { transformer, resolver, cacheVersion } = require('../metro.config.cjs');
      const config = require('expo/metro-config').getDefaultConfig(__dirname);
      config.watchFolders = [require('path').join(__dirname, '..')];
      config.transformer.getTransformOptions = transformer.getTransformOptions;
      config.resolver.resolveRequest = resolver.resolveRequest;
      module.exports = { ...config, cacheVersion };
    `,
    'index.js': `import '../bench/pages';`,
  });
