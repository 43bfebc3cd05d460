import { spawnSync } from 'node:child_process';
import { mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { buildWebApp } from '../scripts/build-web.mjs';
import { findBrowser } from '../scripts/find-browser.mjs';

// Each journey starts a backend and a browser of its own, so they run side by side.
// `npm run journeys sign-in profile` runs those of these names.
process.env.CHROMIUM = await findBrowser();
await buildWebApp();
const folder = mkdtempSync(join(tmpdir(), 'kiv-journeys-'));
const state = join(folder, 'passed.json');
const failed = join(folder, 'failed.txt');

const passes = (atOnce: number, files: readonly string[]) =>
  spawnSync(
    process.execPath,
    [
      '--import',
      './backend/alias.mjs',
      '--disable-warning=MaxListenersExceededWarning',
      '--test',
      `--test-concurrency=${atOnce}`,
      `--test-rerun-failures=${state}`,
      '--test-reporter=spec',
      '--test-reporter-destination=stdout',
      '--test-reporter=./e2e/support/failed-files.ts',
      `--test-reporter-destination=${failed}`,
      ...files,
    ],
    { cwd: join(import.meta.dirname, '..'), stdio: 'inherit' },
  ).status === 0;

const names = process.argv.length > 2 ? process.argv.slice(2) : ['*'];
const all = names.map((name) => `e2e/${name}.journey.ts`);
let isWell = passes(4, all);
if (!isWell) {
  // A busy machine lets a journey wait too long now and then. A real fault fails again.
  console.log('\nWhat failed runs once more, one journey at a time');
  const files = readFileSync(failed, 'utf8').trim();
  isWell = passes(1, files ? [...new Set(files.split('\n'))] : all);
}
process.exit(isWell ? 0 : 1);
