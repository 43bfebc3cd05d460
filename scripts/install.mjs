import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { mustRun, root } from './run.mjs';

/** Installs what the lock file names and the checkout lacks, and nothing when all of it is there. */
export async function installMissing() {
  if (!isMissingSomething()) return;
  console.log('Installing what is missing …');
  await mustRun('npm', ['install', '--no-save', '--loglevel', 'error']);
}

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
