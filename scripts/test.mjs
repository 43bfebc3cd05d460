import { findBrowser } from './find-browser.mjs';
import { mustRun } from './run.mjs';

process.env.CHROMIUM = await findBrowser();

console.log('\nTypes, lint, format, unused code');
await Promise.all([
  mustRun('tsc', ['--noEmit'], {}, { quiet: true }),
  mustRun('oxlint', ['-c', 'oxlint.config.mts'], {}, { quiet: true }),
  mustRun('prettier', ['--check', '--cache', '--log-level', 'warn', '.'], {}, { quiet: true }),
  mustRun('knip', [], {}, { quiet: true }),
]);

console.log('\nUnit tests');
await mustRun('jest', []);

// What depends on the member's own day must hold wherever they are.
const timeZones = ['Asia/Tokyo', 'America/Los_Angeles', 'Europe/London'];
console.log(`\nUnit tests of days and times in ${timeZones.join(', ')}`);
await Promise.all(timeZones.map((TZ) => mustRun('jest', ['tz.test'], { TZ }, { quiet: true })));

console.log('\nJourneys in the browser');
await mustRun('node', ['e2e/run.ts']);
