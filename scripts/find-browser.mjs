import { spawnSync } from 'node:child_process';

import { run } from './run.mjs';

const INSTALLED = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
];

const runs = (browser) => spawnSync(browser, ['--version']).status === 0;

/** The browser for the journeys: one that is there, else Playwright's own, else the system's package. */
export async function findBrowser() {
  const there = [process.env.CHROMIUM, ...INSTALLED].find((browser) => browser && runs(browser));
  if (there) return there;

  console.log('No Chromium or Chrome found: getting one …');
  const { chromium } = await import('playwright-core');
  if (!runs(chromium.executablePath())) await run('playwright-core', ['install', 'chromium']);
  if (runs(chromium.executablePath())) return chromium.executablePath();

  if (process.platform === 'linux' && process.getuid() === 0) {
    await run('apt-get', ['install', '-y', 'chromium']);
    if (runs('chromium')) return 'chromium';
  }
  console.error(
    'The journeys need a browser. Install Chromium or Chrome, or name one in CHROMIUM, and try again.',
  );
  process.exit(1);
}
