import { choosePhoto, photographMeal } from '../e2e/support/photographed-meal.ts';
import { slowDown } from '../e2e/support/slow-phone.ts';
import { openPhone, startBrowser } from './browser.ts';
import type { Figure } from './figures.ts';
import { measureLongestTask, swipeUp } from './long-tasks.ts';
import { countRedrawnRows, watchRedraws } from './redraws.ts';
import { visit } from './visit.ts';

const AFTER_SCORING_MS = 1500;

async function measureLongList(address: string): Promise<Figure[]> {
  const browser = await startBrowser();
  const page = await openPhone(browser);
  await watchRedraws(page);
  await page.goto(address);
  const rows = page.getByRole('button').filter({ hasText: 'Portions' });
  await rows.first().waitFor();
  const redrawn = await countRedrawnRows(rows, async () => {
    await page.getByRole('button', { name: 'Change one' }).click();
    await rows.filter({ hasText: 'Portions: 2' }).waitFor();
  });
  await slowDown(page, 1);
  const longestTask = await measureLongestTask('longest task in ten swipes', page, swipeUp);
  await slowDown(page);
  const onSlowPhone = await measureLongestTask('ten swipes on a slow phone', page, swipeUp);
  await browser.close();
  return [
    { name: 'rows redrawn for one changed entry', value: redrawn, goal: 2 },
    longestTask,
    { ...onSlowPhone, goal: undefined },
  ];
}

const measureIngredients = () =>
  visit(async (scope): Promise<Figure> => {
    const { page, row, quantity, saveButton } = await photographMeal(scope);
    await page.getByTestId('shutter-button').waitFor();
    await watchRedraws(page);
    await page.reload();
    await page.getByTestId('log-button').click();
    await choosePhoto(page, 'chicken-burrito-bowl');
    await row('Black beans').click();
    await quantity.fill('2');
    const rows = page.getByRole('button').filter({ hasText: '×' });
    const redrawn = await countRedrawnRows(rows, async () => {
      await saveButton.click();
      await row('Black beans').getByText('2 ×').waitFor();
      await page.waitForTimeout(AFTER_SCORING_MS);
    });
    return { name: 'rows redrawn for one ingredient', value: redrawn, goal: 1 };
  });

/** Measures how lists re-render and scroll. `address` is the page with 2,000 rows. */
export const measureLists = async (address: string): Promise<Figure[]> => [
  await measureIngredients(),
  ...(await measureLongList(address)),
];
