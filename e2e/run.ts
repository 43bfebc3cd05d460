import { spawnSync } from 'node:child_process';
import { join } from 'node:path';

import { buildWebApp } from '../scripts/build-web.mjs';
import { findBrowser } from '../scripts/find-browser.mjs';

// Each journey starts a backend and a browser of its own, so they run side by side.
// `npm run journeys sign-in` runs those of that name.
process.env.CHROMIUM = await findBrowser();
await buildWebApp();
const [name = '*'] = process.argv.slice(2);
const { status } = spawnSync(
  process.execPath,
  ['--import', './backend/alias.mjs', '--test', '--test-concurrency=4', `e2e/${name}.journey.ts`],
  { cwd: join(import.meta.dirname, '..'), stdio: 'inherit' },
);
process.exit(status ?? 1);
