import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { mustRun, root } from './run.mjs';

// Installs the packages of the lock file that are missing, then runs a command. This file runs with the
// machine's Node. All others can rely on the project's own.

if (isMissingSomething()) {
  console.log('Installing missing packages (this takes minutes the first time) …');
  await mustRun('npm', ['install', '--no-save', '--loglevel', 'error']);
}
const [command, ...args] = process.argv.slice(2);
await mustRun(command, args);

function isMissingSomething() {
  const installed = packagesIn('node_modules/.package-lock.json');
  return Object.entries(packagesIn('package-lock.json')).some(
    ([path, { version, optional }]) => path !== '' && !optional && installed[path]?.version !== version,
  );
}

function packagesIn(lockFile) {
  const path = join(root, lockFile);
  return existsSync(path) ? JSON.parse(readFileSync(path, 'utf8')).packages : {};
}
