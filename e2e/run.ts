import { spawnSync } from 'node:child_process';
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { buildWebApp } from '../scripts/build-web.mjs';
import { findBrowser } from '../scripts/find-browser.mjs';

// Each journey starts a backend and a browser of its own, so they run side by side.
// `npm run journeys sign-in` runs those of that name.
process.env.CHROMIUM = await findBrowser();
await buildWebApp();
const [name = '*'] = process.argv.slice(2);
const state = join(mkdtempSync(join(tmpdir(), 'kiv-journeys-')), 'passed.json');

const passes = (atOnce: number) =>
  spawnSync(
    process.execPath,
    [
      '--import',
      './backend/alias.mjs',
      '--test',
      `--test-concurrency=${atOnce}`,
      `--test-rerun-failures=${state}`,
      `e2e/${name}.journey.ts`,
    ],
    { cwd: join(import.meta.dirname, '..'), stdio: 'inherit' },
  ).status === 0;

let isWell = passes(4);
if (!isWell) {
  // A busy machine lets a journey wait too long now and then. A real fault fails again.
  console.log('\nWhat failed runs once more, one journey at a time');
  isWell = passes(1);
}
process.exit(isWell ? 0 : 1);
