import { findBrowser } from './find-browser.mjs';
import { installMissing } from './install.mjs';
import { mustRun } from './run.mjs';

await installMissing();
process.env.CHROMIUM = await findBrowser();

const checks = {
  Types: ['tsc', '--noEmit'],
  Lint: ['oxlint', '-c', 'oxlint.config.mts'],
  Format: ['prettier', '--check', '--log-level', 'warn', '.'],
  'Unused code': ['knip'],
  'Unit tests': ['jest'],
  'Journeys in the browser': ['node', '--disable-warning=MODULE_TYPELESS_PACKAGE_JSON', 'e2e/run.ts'],
};
for (const [name, [command, ...args]] of Object.entries(checks)) {
  console.log(`\n${name}`);
  await mustRun(command, args);
}
