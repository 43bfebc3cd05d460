import { findBrowser } from './find-browser.mjs';
import { mustRun } from './run.mjs';

process.env.CHROMIUM = await findBrowser();

const checks = {
  Types: ['tsc', '--noEmit'],
  Lint: ['oxlint', '-c', 'oxlint.config.mts'],
  Format: ['prettier', '--check', '--log-level', 'warn', '.'],
  'Unused code': ['knip'],
  'Unit tests': ['jest'],
  'Journeys in the browser': ['node', 'e2e/run.ts'],
};
for (const [name, [command, ...args]] of Object.entries(checks)) {
  console.log(`\n${name}`);
  await mustRun(command, args);
  if (command !== 'jest') continue;
  // What depends on the member's own day must hold wherever they are.
  for (const TZ of ['Asia/Tokyo', 'America/Los_Angeles', 'Europe/London']) {
    console.log(`\n${name} in ${TZ}`);
    await mustRun('jest', ['tz.test'], { TZ });
  }
}
