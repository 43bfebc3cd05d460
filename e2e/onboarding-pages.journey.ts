import assert from 'node:assert/strict';
import { test } from 'node:test';

import { meetNewcomer } from './support/newcomer.ts';

const CONSENTS = '/userpreferences-service/public/v1/legal-consent/me';
const FIRST_NAME = '/member-directory/public/members/me/first_name';

test('consents and a name that were given without a network are sent once it is back', async (t) => {
  const { page, press, jumpTo, hearStory, cutServices, restoreServices } = await meetNewcomer(t, { taps: 2 });
  await press('Start for free');
  await page.getByText('built on').waitFor();
  await cutServices();
  await hearStory();
  await jumpTo('YourName');
  await page.getByLabel('First name input').fill('Nora');
  await press('Continue');
  await page.getByText('Nice to meet you, Nora!').waitFor();

  await restoreServices();
  // The app repeats requests whose response was lost, so only successful ones are recorded.
  const accepted: Record<string, unknown> = {};
  page.on('response', (response) => {
    const path = [CONSENTS, FIRST_NAME].find((one) => response.url().endsWith(one));
    if (path && response.ok()) accepted[path] = response.request().postDataJSON();
  });
  const consented = page.waitForResponse((response) => response.url().endsWith(CONSENTS) && response.ok());
  await page.evaluate(() => dispatchEvent(new Event('online')));
  await page.getByText('Nice to meet you, Nora!').waitFor();
  await consented;
  await page.reload();
  await page.getByText('built on').waitFor();
  assert.deepEqual(accepted, {
    [CONSENTS]: ['TERMS_AND_CONDITIONS', 'PRIVACY_POLICY', 'PRODUCT_IMPROVEMENT'],
    [FIRST_NAME]: { first_name: 'Nora', updated_by: 'freemium-onboarding' },
  });
});

test('a newcomer’s answers survive an immediate restart, until the newcomer starts over', async (t) => {
  const { page, jumpTo } = await meetNewcomer(t);
  // Excludes the previous page, which stays visible for a moment, but is inert.
  const button = (name: string) =>
    page.getByRole('button', { name, includeHidden: true }).and(page.locator(':not([inert] *)')).last();
  const press = (name: string) => button(name).click();
  const isChosen = async (answer: string) => (await button(answer).getAttribute('aria-pressed')) === 'true';
  const openGoals = async () => {
    await page.getByText('built on').waitFor();
    for (let turned = 0; turned < 6; turned += 1) await press('Continue');
    await press('Accept all');
    await button('Feel more energized').waitFor();
  };
  const openSleepQuestion = async () => {
    await jumpTo('PostCoreLoopOnboarding');
    await page.getByText('One mindful meal').waitFor();
    for (const label of ['Continue', "I'm ready", "Let's do it"]) await press(label);
    await button('Pretty solid').waitFor();
  };

  await press('Start for free');
  await openGoals();
  await press('Feel more energized');
  await page.reload();
  await openGoals();
  assert.ok(await isChosen('Feel more energized'));
  await openSleepQuestion();
  await press('Pretty solid');
  await page.reload();
  await page.getByText('built on').waitFor();
  await openSleepQuestion();
  assert.ok(await isChosen('Pretty solid'));

  await page.reload();
  await page.getByText('built on').waitFor();
  await press('Go back');
  await press('No');
  await press('Go back');
  await press('Yes');
  await press('Start for free');
  await openGoals();
  assert.ok(!(await isChosen('Feel more energized')));
  await openSleepQuestion();
  assert.ok(!(await isChosen('Pretty solid')));
});
