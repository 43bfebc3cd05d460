import { findBrowser } from './find-browser.mjs';
import { mustRun } from './run.mjs';

// Looks for a browser first, because the journeys need one. Otherwise, they would only fail after minutes of
// other tests.
await findBrowser();

await mustRun('node', ['scripts/check.mjs']);

console.log('\nUnit tests');
await mustRun('jest', []);

// Results that depend on the member's own day must be right in every time zone.
const timeZones = ['Asia/Tokyo', 'America/Los_Angeles', 'Europe/London'];
console.log(`\nUnit tests of days and times in ${timeZones.join(', ')}`);
await Promise.all(
  timeZones.map((TEST_PLACE) => mustRun('jest', ['tz.test'], { TEST_PLACE }, { quiet: true })),
);

console.log('\nThe app as a phone runs it');
await mustRun('jest', ['-c', 'test/phone/jest.config.cjs']);

console.log('\nJourneys in the browser');
await mustRun('node', ['e2e/run.ts']);
