import { test } from 'node:test';

import type { Locator } from 'playwright-core';

import { openApp, type Scope } from './support/app.ts';
import { goTo } from './support/go-to.ts';
import { signIn } from './support/sign-in.ts';

/** Rows that only change stored data. Nothing visible happens. */
const silentRows = ['Reset Readiness Score onboarding seen', 'Sync Wearable data for yesterday'];

/** Rows that open no screen, and the text that appears instead. */
const notes: [row: RegExp, note: string | RegExp][] = [
  [/^Toggle analytics viewer/, 'Freemium Analytics Track Events'],
  [/^Toggle Dev Overlay/, 'fontScale: 1'],
  [/^Switch to/, /^Switched to/],
  [/^Trigger program progress/, '5 of 5 logged'],
];

/**
 * Presses each row of the menu, and goes back from what it opens. `deadEnds` maps rows to routes that have no
 * screen.
 */
async function pressEveryRow(t: Scope, email: string, deadEnds: Record<string, string>) {
  const { page, control } = await openApp(t, { deadEnds: Object.values(deadEnds) });
  await control({ flag: 'enable_dev_menu_access', variation: 'on' });
  await page.reload();
  await signIn(page, email);
  await page
    .getByRole('button', { name: /Profile/ })
    .last()
    .waitFor();

  const menu = page.locator('[aria-expanded]', { hasText: /^Dev Tools$/ }).locator('xpath=../..');
  const closedSections = menu.locator('[aria-expanded=false]');
  const rows = menu.locator('[role=button]:not([aria-expanded])');
  const coveredMenu = page.locator('[inert], [aria-hidden=true]').filter({ has: menu });
  const dialog = page.getByRole('dialog');
  const leave = dialog.getByRole('button', { name: 'Leave' });
  /** Some screens are replaced by another one at once. These elements are on the second one. */
  const followers: Partial<Record<string, Locator>> = {
    'Meal Planning': page.getByText(/^Choose your meals in a couple of minutes/),
    AccessDenied: page.getByRole('tab', { name: 'Home' }).and(page.locator(':not([inert] *)')),
  };
  const openMenu = async () => {
    if ((await menu.count()) === 0) await goTo(page, 'DevMenu');
    await menu.waitFor();
    await coveredMenu.waitFor({ state: 'detached' });
    while ((await closedSections.count()) > 0) await closedSections.first().dispatchEvent('click');
  };

  await openMenu();
  for (const [place, name] of (await rows.allTextContents()).entries()) {
    await openMenu();
    const press = () => rows.nth(place).dispatchEvent('click');
    const note = notes.find(([row]) => row.test(name))?.[1];
    const deadEnd = deadEnds[name];
    if (deadEnd) {
      const isReport = { predicate: (line: { text: () => string }) => line.text().includes(deadEnd) };
      await Promise.all([page.waitForEvent('console', isReport), press()]);
    } else if (silentRows.includes(name)) {
      await press();
    } else if (note) {
      await press();
      await page.getByText(note).last().waitFor();
    } else if (name === 'HomeScreen') {
      await press();
      await menu.waitFor({ state: 'detached' }); // the home screen is below the menu, so the menu closes
    } else {
      await press();
      await coveredMenu.or(dialog).first().waitFor({ state: 'attached' });
      await followers[name]?.waitFor();
      await page.goBack();
      await menu.and(page.locator(':not([inert] *)')).or(leave).filter({ visible: true }).first().waitFor();
      if (await leave.isVisible()) await leave.click();
      await dialog.waitFor({ state: 'detached' });
      await coveredMenu.waitFor({ state: 'detached' });
    }
  }
}

test('every developer tool of the Freemium edition opens, and the member can go back', (t) =>
  pressEveryRow(t, 'frank@kiv.test', { 'Quiz Complete': 'QuizComplete', 'New homepage': 'HomeV2' }));

test('every developer tool of the Classic edition opens, and the member can go back', (t) =>
  pressEveryRow(t, 'rosa@kiv.test', {
    'Readiness Score Onboarding': 'ReadinessScoreOnboarding',
    'Quiz Complete': 'QuizComplete',
    'New homepage': 'HomeV2',
    Upgrade: 'Upgrade',
  }));
