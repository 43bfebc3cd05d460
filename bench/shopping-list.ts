import { openPlanner } from '../e2e/support/planner.ts';
import { slowDown, timePressed, VISIBLE_WITHIN_MS } from '../e2e/support/slow-phone.ts';
import { median, type Figure } from './figures.ts';
import { countRedrawnRows, watchRedraws } from './redraws.ts';
import { visit } from './visit.ts';

const ROWS = 300;
const TICKS = 9;

const recipe = {
  planned_recipe_id: 'all',
  recipe_id: 'all',
  name: 'Everything',
  category: 'DINNER',
  quantity_planned: 1,
  original_number_of_servings: 1,
  servings: Array.from({ length: ROWS }, (_, row) => ({
    id: `${row}`,
    food: { id: `${row}`, name: `Food ${String(row).padStart(3, '0')}`, photos: [] },
    quantity: '100',
    unit: 'g',
  })),
};

/** Measures how the app responds when the member ticks an item in a long shopping list. */
export const measureShoppingList = () =>
  visit(async (scope): Promise<Figure[]> => {
    const { page, restart, open } = await openPlanner(scope);
    await page.route('**/public/plans?start_date=*', (route) => {
      const start_date = new URL(route.request().url()).searchParams.get('start_date');
      return route.fulfill({ json: { id: 'long', start_date, planned_recipes: [recipe] } });
    });
    await watchRedraws(page);
    await restart();
    await open('ShoppingList');
    const boxes = page.getByRole('checkbox').filter({ visible: true });
    await boxes.first().waitFor();
    // Waits until the rows below the first ones are drawn, too.
    await page.waitForTimeout(1500);
    const redrawn = await countRedrawnRows(page.getByRole('checkbox'), async () => {
      await boxes.first().tap();
      await boxes.and(page.getByRole('checkbox', { checked: true })).waitFor();
    });

    await slowDown(page);
    const times = [];
    for (let tick = 1; tick <= TICKS; tick += 1) {
      const box = boxes.nth(tick);
      const isTicked = await box.evaluateHandle((element) => () => element.ariaChecked === 'true');
      times.push(await timePressed(box, isTicked));
    }
    return [
      { name: 'rows redrawn for one tick', value: redrawn, goal: 1 },
      { name: 'a tick shows', value: median(times), goal: VISIBLE_WITHIN_MS, unit: 'ms' },
    ];
  });
