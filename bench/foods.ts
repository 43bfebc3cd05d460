import type { Locator, Page, Route } from 'playwright-core';

import { openApp, type RunningApp, type Scope } from '../e2e/support/app.ts';
import { fakeCamera } from '../e2e/support/fake-camera.ts';
import { goTo } from '../e2e/support/go-to.ts';
import { signIn } from '../e2e/support/sign-in.ts';
import { slowDown, VISIBLE_WITHIN_MS } from '../e2e/support/slow-phone.ts';
import { median, type Figure } from './figures.ts';
import { timeKeys } from './keys.ts';
import { measureLongestTask, swipeUp } from './long-tasks.ts';
import { countRedrawnRows, watchRedraws } from './redraws.ts';
import { visit } from './visit.ts';

const FAVOURITES = 2000;
const FOODS_OF_CATEGORY = 500;
const SCANS = 5;
/** Time until the cards and rows that wait for an idle moment are drawn. */
const DRAWN_MS = 1500;
/**
 * Pause between two letters. The search begins after 350 ms without typing, so its results are drawn while
 * the next letter is typed.
 */
const LETTER_PAUSE_MS = 420;

const AMOUNT_KEYS = ['1', '2', 'Backspace', '3', 'Backspace', '4', 'Backspace', '5', '0'];

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });

async function openFoodsTab(scope: Scope) {
  const app = await openApp(scope);
  await signIn(app.page, 'rosa@kiv.test');
  const tab = app.page.getByRole('tab', { name: 'Food' });
  await tab.waitFor();
  return { ...app, tab };
}

const measureSearch = () =>
  visit(async (scope): Promise<Figure[]> => {
    const { page, tab } = await openFoodsTab(scope);
    await watchRedraws(page);
    await page.reload();
    await tab.click();
    const card = (heart: Locator) => heart.locator('xpath=../..');
    const add = button(page, /^Add .* to my recipes/).first();
    await add.waitFor();
    await page.waitForTimeout(DRAWN_MS);
    // A recipe may be in two rails. Its heart changes in both, so its cards don't count.
    const [, loved = ''] = (await add.getAttribute('aria-label'))?.match(/^Add (.*) to my recipes/) ?? [];
    const cards = await countRedrawnRows(
      card(page.getByRole('button', { name: /^Add .* to my recipes/ })).filter({ hasNotText: loved }),
      async () => {
        await add.click();
        await page.getByText('Added to my recipes').waitFor();
      },
    );

    await button(page, 'Search recipes and foods').last().click();
    const field = page.getByRole('textbox').filter({ visible: true }).last();
    await field.fill('soup');
    const hearts = button(page, /favorites/);
    await hearts.nth(3).waitFor();
    await page.waitForTimeout(DRAWN_MS);
    const results = await countRedrawnRows(card(hearts), async () => {
      await hearts.nth(3).click();
      await button(page, /^Remove from favorites/).waitFor();
    });

    await field.fill('');
    await slowDown(page);
    const letters = await timeKeys(field, [...'tomatosoup'], LETTER_PAUSE_MS);
    return [
      { name: 'a letter of a search shows', value: letters, goal: VISIBLE_WITHIN_MS, unit: 'ms' },
      { name: 'other cards redrawn for one heart', value: cards, goal: 0 },
      { name: 'results redrawn for one heart', value: results, goal: 1 },
    ];
  });

interface FoodRecord {
  id: string;
  name: string;
}

/**
 * Responds to requests for `path` with `count` foods, which are copies of the real ones. `write` creates the
 * response from them.
 */
async function multiplyFoods({ page, origin }: RunningApp, path: RegExp, count: number, write: Write) {
  const address = `${origin}/monolith/api/kiv_app/v3/foods/?limit=500`;
  await page.route(path, async (route) => {
    const { results } = (await (await route.fetch({ url: address })).json()) as { results: FoodRecord[] };
    const foods = Array.from({ length: count }, (_, place) => {
      const food = results[place % results.length]!;
      return { ...food, id: `food-${place}`, name: `${food.name} ${place}` };
    });
    await route.fulfill({ json: write(foods, route) });
  });
}
type Write = (foods: FoodRecord[], route: Route) => unknown;

async function measureList(page: Page, name: string): Promise<Figure> {
  await button(page, / \d+$/)
    .or(button(page, / \d+\d\d$/))
    .first()
    .waitFor();
  await page.waitForTimeout(2000);
  await slowDown(page);
  return measureLongestTask(name, page, swipeUp);
}

const measureFavourites = () =>
  visit(async (scope) => {
    const { tab, ...app } = await openFoodsTab(scope);
    await multiplyFoods(app, /foods\/favourites\/\?/, FAVOURITES, (foods, route) => {
      const { searchParams } = new URL(route.request().url());
      const from = Number(searchParams.get('offset'));
      return { results: foods.slice(from, from + Number(searchParams.get('limit'))) };
    });
    await tab.click();
    await button(app.page, 'my favorite foods').click();
    return measureList(app.page, `longest task in ${FAVOURITES} favourites`);
  });

const measureCategory = () =>
  visit(async (scope) => {
    const { tab, ...app } = await openFoodsTab(scope);
    await multiplyFoods(app, /foods\/by-tag\//, FOODS_OF_CATEGORY, (foods) => foods);
    await tab.click();
    await button(app.page, 'Vegetables').click();
    return measureList(app.page, `longest task in a category of ${FOODS_OF_CATEGORY}`);
  });

/**
 * Runs in the page. Records the time from reading a barcode until the first frame that shows part of the
 * sheet.
 */
function watchScans() {
  const times: number[] = [];
  const { Worker } = globalThis;
  const isSheetInView = () => {
    const { top, height } = document
      .querySelector('[role=dialog]:not([aria-hidden=true]) [aria-expanded]')
      ?.getBoundingClientRect() ?? { top: 0, height: 0 };
    return height > 0 && top < innerHeight;
  };
  class WatchedWorker extends Worker {
    constructor(address: string | URL, options?: WorkerOptions) {
      super(address, options);
      let readAt: number | undefined;
      const look = (frameAt: number) => {
        if (isSheetInView()) times.push(frameAt - readAt!);
        else requestAnimationFrame(look);
      };
      this.addEventListener('message', ({ data, timeStamp }) => {
        if (!Array.isArray(data) || data.length === 0) return;
        // After a scan, the app ignores the same barcode for a moment, but the worker still reports it. Only
        // the last report before the sheet counts.
        if (readAt === undefined) requestAnimationFrame(look);
        readAt = timeStamp;
      });
    }
  }
  Object.assign(globalThis, { scanTimes: times, Worker: WatchedWorker });
}

const measureScans = () =>
  visit(async (scope): Promise<Figure> => {
    const camera = fakeCamera(scope);
    await camera.showBarcode('012345678905', 'UPCA');
    const { page } = await openApp(scope, { browserArguments: camera.browserArguments });
    await page.addInitScript(watchScans);
    await signIn(page, 'rosa@kiv.test');
    const tab = page.getByRole('tab', { name: 'Food' });
    await tab.waitFor();
    await page.reload();
    await tab.waitFor();
    await slowDown(page);
    await goTo(page, 'SearchStack', { screen: 'BarcodeScanScreen', flow: 'browse' });
    const sheet = page.getByRole('dialog');
    for (let scan = 0; scan < SCANS; scan += 1) {
      await sheet.getByText('Peanut butter').waitFor();
      await page.keyboard.press('Escape');
      await sheet.waitFor({ state: 'detached' });
    }
    const times = await page.evaluate(() => (globalThis as unknown as { scanTimes: number[] }).scanTimes);
    return { name: 'from a barcode to its sheet', value: median(times), goal: 100, unit: 'ms' };
  });

const measureAmount = () =>
  visit(async (scope): Promise<Figure[]> => {
    const { page, origin } = await openFoodsTab(scope);
    const yesterday = new Date(Date.now() - 86_400_000).toISOString().slice(0, 10);
    await page.goto(`${origin}/mobile-app/open-meal/rosa-lunch-${yesterday}`);
    await page
      .getByText(/^Enjoy/)
      .first()
      .waitFor();
    await button(page, /^Carrot/).click();
    const amount = page.getByRole('textbox', { name: 'Enter quantity' });
    await amount.fill('');
    await page.waitForTimeout(2000);
    await slowDown(page);
    const keys = await timeKeys(amount, AMOUNT_KEYS);
    await page.waitForTimeout(2000);
    let estimates = 0;
    page.on('request', (request) => {
      if (request.url().endsWith('/scoring/meal/')) estimates += 1;
    });
    await amount.fill('');
    for (const key of '120') await page.keyboard.press(key);
    await page.waitForTimeout(3000);
    return [
      { name: 'a key of an amount shows', value: keys, goal: VISIBLE_WITHIN_MS, unit: 'ms' },
      { name: 'estimates for an amount', value: estimates, goal: 1 },
    ];
  });

/** Measures the food search, long lists of foods, the barcode scanner and the field for amounts. */
export const measureFoods = async (): Promise<Figure[]> => [
  ...(await measureSearch()),
  await measureFavourites(),
  await measureCategory(),
  await measureScans(),
  ...(await measureAmount()),
];
