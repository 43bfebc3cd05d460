import assert from 'node:assert/strict';
import { test } from 'node:test';

import { waitForMessage } from './support/messages.ts';
import { openPlanner } from './support/planner.ts';

const CHILLI = 'three-bean-chilli';

test('adding a first recipe leads through the introduction to a plan with this recipe', async (t) => {
  const { page, control, restart, open, button, text, keeps } = await openPlanner(t);
  await open('SearchStack', { screen: 'RecipeDetails', params: { recipeId: CHILLI, source: 'browse' } });
  await button('Add to plan').click();
  await page.getByLabel('Lunch').click();
  await button('Start planning').click();
  await text('A good week starts with').waitFor();
  await button('Continue').click();
  await text('for the week').waitFor();
  await button('Continue').click();
  await button('Vegetarian').click();

  await control({ fault: '500', path: '/public/plans' });
  await button('Continue').click();
  await button('Retry').waitFor();
  await control({ fault: 'none' });
  await button('Retry').click();
  await button('Let’s go').click();
  await text('Three-bean chili').waitFor();
  await restart();
  await open('PlanLanding');
  await text('Three-bean chili').waitFor();
  await keeps(['1 × Three-bean chili, LUNCH']);
});

test('recipes from suggestions, search and favourites count for the score and the shopping list', async (t) => {
  const { page, ask, restart, open, button, text, plan, keeps } = await openPlanner(t);
  await ask('/recipes/red-cabbage-slaw/favourite', 'POST');
  await plan([]);
  await open('Plan');
  await button('Got it').click();

  await button('Add a recipe').click();
  await page.getByLabel('Add to plan').first().click();
  await waitForMessage(page, 'Recipe added to this week’s plan');
  await button(/Recommended/).click();
  // The pattern excludes the heart beside the recipe, whose label also contains the name.
  await button(/^[^,]*Mushroom ramen with tofu/).click();
  await button('Add to plan').click();
  await button('Add recipe').click();
  await button(/Choose something you love/).click();
  await button(/^Red cabbage slaw/).click();
  await button('Add to plan').click();
  await page.getByText('Impact on you').first().waitFor({ state: 'detached' });
  // The plan reloads once the member has stopped adding recipes.
  const more = page.getByLabel('Increase');
  await more.nth(2).waitFor();
  await more.first().click();
  await more.last().click();
  await page
    .getByLabel(/^Remove recipe/)
    .nth(1)
    .click();
  await button('Remove').click();
  await keeps(['2 × Mushroom ramen with tofu, DINNER', '2 × Red cabbage slaw, SNACKS']);

  const { id } = (await ask('/plans/latest')) as { id: string };
  const { score } = (await ask(`/plans/${id}/score`)) as { score: number };
  const isOnScreen = async () => {
    await text('Mushroom ramen with tofu').waitFor();
    await text('Red cabbage slaw').waitFor();
    await page
      .getByText(String(Math.round(score)), { exact: true })
      .filter({ visible: true })
      .first()
      .waitFor();
  };
  await isOnScreen();
  await restart();
  await open('Plan');
  await button('Got it').click();
  await isOnScreen();
  await button('Shopping list').click();
  await button('By recipe').click();
  assert.equal(await page.getByTestId('shopping-list-recipe-view').getByRole('heading').count(), 2);
});

test('ticked items are left out of the shared shopping list, and stay ticked after a restart', async (t) => {
  const { page, restart, open, button, plan } = await openPlanner(t);
  await plan(['three-bean-chilli', 'red-lentil-soup-with-lemon']);
  await page.evaluate(() => {
    navigator.share = async (content) => void Object.assign(globalThis, { shared: content?.text });
  });
  const share = async () => {
    await page.getByLabel('Share shopping list').filter({ visible: true }).dispatchEvent('click');
    return page.evaluate(() => (globalThis as unknown as { shared: string }).shared);
  };
  const onion = page.getByRole('checkbox', { name: 'Onion' }).filter({ visible: true });

  await open('ShoppingList');
  await onion.waitFor();
  assert.match(await share(), /^Onion, 1 × onion$/m);
  await onion.click();
  assert.doesNotMatch(await share(), /Onion/);

  await restart();
  await open('ShoppingList');
  await onion.and(page.getByRole('checkbox', { checked: true })).waitFor();
  await button('By recipe').click();
  assert.equal(await onion.count(), 2);
  assert.equal(await onion.and(page.getByRole('checkbox', { checked: true })).count(), 0);
});
