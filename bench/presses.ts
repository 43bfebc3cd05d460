import type { Locator } from 'playwright-core';

import { forms } from '../backend/tables/forms.ts';
import { openApp } from '../e2e/support/app.ts';
import { goTo } from '../e2e/support/go-to.ts';
import { meetNewcomer } from '../e2e/support/newcomer.ts';
import { openCamera } from '../e2e/support/open-camera.ts';
import { discardMeal, photographMeal } from '../e2e/support/photographed-meal.ts';
import { signIn } from '../e2e/support/sign-in.ts';
import { slowDown, timePress, VISIBLE_WITHIN_MS } from '../e2e/support/slow-phone.ts';
import { median, type Figure } from './figures.ts';
import { visit } from './visit.ts';

const PRESSES = 11;
/** Pause before a press on a new screen. The app may ignore a press on a control that has just appeared. */
export const NEW_SCREEN_PAUSE_MS = 600;

/**
 * Measures how soon a control looks pressed. The touches are cancelled, so most controls do nothing else. If
 * the control acts anyway, `returnToScreen` has to return to its screen.
 */
export async function measurePress(
  name: string,
  control: Locator,
  returnToScreen?: () => Promise<unknown>,
): Promise<Figure> {
  // Waits until the control stops moving. While a screen slides in, the touch would miss it.
  await control.click({ trial: true });
  const times = [];
  for (let press = 0; press < PRESSES; press += 1) {
    times.push(await timePress(control));
    await returnToScreen?.();
  }
  return { name, value: median(times), goal: VISIBLE_WITHIN_MS, unit: 'ms' };
}

const measureFirstScreens = () =>
  visit(async (scope) => {
    const { page } = await openApp(scope);
    await slowDown(page);
    const launch = await measurePress('start for free', page.getByTestId('button-start-for-free'));
    await signIn(page, 'frank@kiv.test');
    const tab = await measurePress('tab', page.getByRole('button', { name: / tab$/ }).last());
    return [launch, tab, await measurePress('capture button', page.getByTestId('log-button'))];
  });

const measureShutter = () =>
  visit(async (scope) => {
    const { page, shutter } = await openCamera(scope, (camera) => camera.showMeal('stir-fry'), {
      recognition_pause: 0,
    });
    await slowDown(page);
    await page.waitForTimeout(NEW_SCREEN_PAUSE_MS);
    return measurePress('shutter', shutter, async () => {
      await page.getByRole('button', { name: 'Log meal' }).waitFor();
      await discardMeal(page);
      await shutter.waitFor();
      await page.waitForTimeout(NEW_SCREEN_PAUSE_MS);
    });
  });

const measureConfirmScreen = () =>
  visit(async (scope) => {
    const { page, row, logButton } = await photographMeal(scope, 'chicken-burrito-bowl');
    await row('Black beans').waitFor();
    await slowDown(page);
    return [await measurePress('amount', row('Black beans')), await measurePress('log meal', logButton)];
  });

const measureQuiz = () =>
  visit(async (scope) => {
    const { page, start, jumpTo, press } = await meetNewcomer(scope);
    await start();
    await jumpTo('PostCoreLoopOnboarding');
    for (const button of ['Continue', "I'm ready", "Let's do it"]) await press(button);
    await slowDown(page);
    return measurePress('quiz answer', page.getByRole('button', { name: 'It’s OK' }));
  });

/** Measures a button of the tab bar, and one control in each tab that paying members have. */
const measureTabs = () =>
  visit(async (scope) => {
    const { page } = await openApp(scope);
    await signIn(page, 'hanna@kiv.test');
    const tab = (name: string) => page.getByRole('tab', { name });
    // Excludes the other tabs, which stay mounted but hidden.
    const button = (name: string | RegExp) =>
      page.getByRole('button', { name }).and(page.locator(':not([aria-hidden="true"] *)')).first();
    await tab('Home').waitFor();
    await slowDown(page);
    const figures = [
      await measurePress('tab of a paying member', tab('Diary')),
      await measurePress('log a meal', button('Log')),
    ];
    for (const [name, control] of [
      ['Food', button(/^Add .* to my recipes/)],
      ['Diary', page.getByRole('button', { pressed: true })],
      ['Improve', button('Monthly trend')],
      ['Community', button('Next')],
    ] as const) {
      await tab(name).click();
      figures.push(await measurePress(`button in the ${name} tab`, control));
    }
    return figures;
  });

const measureForm = () =>
  visit(async (scope) => {
    const { page } = await openApp(scope);
    await signIn(page, 'rosa@kiv.test');
    await page.getByRole('tab').first().waitFor();
    await slowDown(page);
    const reflection = forms.find(({ version }) => version === 2);
    await goTo(page, 'GenericForm', { formId: reflection?.id, formType: 'program-reflection' });
    return measurePress('form answer', page.getByRole('button', { name: 'So-so' }));
  });

export const measurePresses = async (): Promise<Figure[]> => [
  ...(await measureFirstScreens()),
  await measureShutter(),
  ...(await measureConfirmScreen()),
  await measureQuiz(),
  ...(await measureTabs()),
  await measureForm(),
];
