import assert from 'node:assert/strict';
import { test } from 'node:test';

import { openApp } from './support/app.ts';
import { waitUntilStill } from './support/wait-until-still.ts';
import { buttonInView, textInView } from './support/in-view.ts';
import { signIn } from './support/sign-in.ts';

test('the list of meals can be scrolled to its end, and a food leads to a better one and back', async (t) => {
  const { page, control } = await openApp(t);
  const button = (name: string | RegExp) => buttonInView(page, name);
  await signIn(page, 'rosa@kiv.test');
  await page.getByRole('tab', { name: 'Food' }).click();
  await button('All meals').click();
  await button(/Overnight oats/).waitFor();
  await page.getByRole('tab', { name: 'Lunch' }).click();
  await button(/Overnight oats/).waitFor({ state: 'detached' });
  await button(/Red lentil soup/).waitFor();

  await page.getByRole('tab', { name: 'All meals' }).click();
  await button('Filters').click();
  await page.getByText('Vegetarian', { exact: true }).click();
  await button('Filters (1)').click();
  await control({ fault: '500', path: 'reference-recipes', times: 1 });
  const last = button(/Cucumber yogurt with herbs/);
  await page.mouse.move(200, 600);
  for (let turns = 0; turns < 60 && !(await last.isVisible()); turns += 1) {
    // Scrolls back a little now and then, so that the end of the list is reached again.
    await page.mouse.wheel(0, turns % 6 === 5 ? -1500 : 900);
    await page.waitForTimeout(200);
  }
  await last.click();
  await page.getByText('Cool, fresh and just right with any curry.').first().waitFor();
  await page.goBack();
  await button('Back').click();

  await button('Breads & flours').click();
  await button(/Sourdough bread/).click();
  const isOn = (foodId?: string) =>
    page.waitForFunction((id) => {
      // @ts-expect-error Production builds don't have `journeyHandle`.
      return globalThis.journeyHandle.navigationRef.getCurrentRoute().params?.foodId === id;
    }, foodId);
  await isOn('sourdough-bread');
  await button(/Rye bread/).click();
  await isOn('rye-bread');
  await page.getByText('Enjoy freely').last().waitFor();
  await page.goBack();
  await isOn('sourdough-bread');
  await page.goBack();
  await isOn();
  await button(/Sourdough bread/).waitFor();
});

test('a food’s impact is “Coming soon” until the member has results', async (t) => {
  const { page, control } = await openApp(t);
  const button = (name: string | RegExp) => buttonInView(page, name);
  await control({ member: 'paula', study_day: 4 });
  await signIn(page, 'paula@kiv.test');
  await page.getByRole('tab', { name: 'Diary' }).click();
  assert.equal(await page.getByRole('tab', { name: 'Food' }).count(), 0);
  await button('Add meal').click();
  for (const title of ['How to log your meals', 'Why log your meals?', 'Are you ready?']) {
    await button('Next page').click();
    await textInView(page, title).waitFor();
  }
  await button('Create meal').click();
  await button('Search foods and recipes').click();
  await page.getByRole('textbox').filter({ visible: true }).last().fill('green lentils');
  await button(/^Green lentils/).click();
  await button('Save quantity').click();
  await button(/^Green lentils/).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Details' }).click();
  await button('Add to breakfast').waitFor();
  // Until this screen has opened, the meal below it is still visible, with its own "Coming soon" texts.
  await waitUntilStill(page);
  assert.equal(await page.getByText('Coming soon').filter({ visible: true }).count(), 3);

  await control({ member: 'paula', study_day: 20 });
  await page.reload();
  await page.getByRole('tab', { name: 'Food' }).click();
  await button('Search recipes and foods').click();
  await page.getByRole('textbox').filter({ visible: true }).last().fill('green lentils');
  await button(/^Green lentils/).click();
  await page.getByText('Impact on you').waitFor();
  await page.getByText('Enjoy freely').waitFor();
  assert.equal(await page.getByText('Coming soon').filter({ visible: true }).count(), 0);
});
