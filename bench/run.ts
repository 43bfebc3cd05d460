import { buildWebApp } from '../scripts/build-web.mjs';

import { measureBackend } from './backend.ts';
import { median, startBrowser } from './browser.ts';
import { buildEmptyApp } from './empty-app.ts';
import { serveApp, serveEmptyApp } from './serve.ts';
import { measureStartUp, type StartUp } from './start-up.ts';

const ROUNDS = 9;

const webApp = process.env.WEB_APP ?? 'dist';
await buildWebApp();
const empty = { address: await serveEmptyApp(buildEmptyApp()), testId: 'ready', runs: [] as StartUp[] };
const app = { address: await serveApp(webApp), testId: 'button-start-for-free', runs: [] as StartUp[] };
const browser = await startBrowser();

// Runs alternate, so that a busy moment of the machine meets both; the first round warms up.
for (let round = 0; round <= ROUNDS; round += 1) {
  for (const one of [empty, app]) {
    const run = await measureStartUp(browser, one.address, one.testId);
    if (round > 0) one.runs.push(run);
  }
}

function report(name: string, own: number, least: number, goal: number, digits = 0) {
  const ratio = own / least;
  const measured = `(${own.toFixed(digits)} to ${least.toFixed(digits)}; at most ${goal})`;
  console.log(`${name.padEnd(18)} ${ratio.toFixed(2)}  ${measured}${ratio > goal ? '  TOO HIGH' : ''}`);
}

const goals: Record<keyof StartUp, number> = { firstPaint: 0.5, firstFrame: 3, scriptBytes: 3.5 };
console.log(`\nStart, CPU slowed 4 times, medians of ${ROUNDS}, as ratios to an empty app`);
for (const [name, goal] of Object.entries(goals)) {
  const [own, least] = [app, empty].map(({ runs }) => median(runs.map((run) => run[name as keyof StartUp])));
  report(name, own ?? 0, least ?? 1, goal);
}
await browser.close();

console.log('\nMilliseconds of the backend for a member with 20,000 meals, as ratios to one with 200');
for (const { name, many, few } of await measureBackend()) report(name, many, few, 2, 2);
process.exit();
