import { execFileSync } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { compressFiles, TREE_SHAKING } from '../scripts/build-web.mjs';
import { root } from '../scripts/run.mjs';

const files = {
  'package.json': JSON.stringify({ name: 'empty', version: '1.0.0', main: 'index.js' }),
  'app.json': JSON.stringify({ expo: { name: 'empty', slug: 'empty', platforms: ['web'] } }),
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
};

/** Builds an app that shows one word, with the same libraries and settings: the least that any app costs. */
export function buildEmptyApp(): string {
  const folder = join(root, 'dist-empty-app');
  mkdirSync(folder, { recursive: true });
  for (const [name, content] of Object.entries(files)) writeFileSync(join(folder, name), content);
  const output = join(folder, 'dist');
  execFileSync('expo', ['export', '-p', 'web', '--output-dir', output], {
    cwd: folder,
    env: { ...process.env, ...TREE_SHAKING },
  });
  compressFiles(output);
  return output;
}
