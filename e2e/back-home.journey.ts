import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { openApp, type Scope } from './support/app.ts';
import { signIn } from './support/sign-in.ts';

interface Route {
  key: string;
  name: string;
  params?: object;
  state?: { routeNames?: string[] };
}

declare const journeyHandle: {
  navigationRef: {
    getRootState: () => { index: number; routes: Route[]; routeNames: string[] } | undefined;
    getCurrentRoute: () => Route;
    navigate: (name: string, params?: object) => void;
  };
  followLink: (url: string) => void;
  getScheduledNotifications: () => Promise<{ content: { data?: { link?: string } } }[]>;
};

/** Before there is a home tab, the diary stands alone. */
const homes = ['HomeTabs', 'FreemiumTabNavigator', 'JournalScreen'];

/** Steps of a member's way in, which end when they are done, and what is for developers. */
const notToLeave = [
  /^(Dev|UserRequestLogs|.*Splash$|AccessDenied$)/,
  /^(OnboardingVideo|KitTracking|PickStartDate)$/,
  /^(FreemiumOnboarding|Notification|PostCoreLoopOnboarding|DoYouHaveFood|SnapOrPreDefinedMeal|PreDefinedMeal)/,
  /^(CreateAccount|EmailSignup|YourName|MarketingOptIn|AccountCreated|OnboardingCompleted|WhatAreBeans)$/,
];

/** What leads out of a screen, the surest first. */
const waysOut = [
  '^(go )?back$|^(dialog )?close\\b',
  'discard|leave|skip',
  'cancel',
  'later|no,? thanks|not now|got it|done|finish',
  'continue|next|complete|let.s|see|i.m ',
  // Where there is nothing else.
  '.',
];
const SURE = 3;

const readPlace = (page: Page) =>
  page.evaluate(() => {
    const { routes, index } = journeyHandle.navigationRef.getRootState()!;
    const { key, name, params } = journeyHandle.navigationRef.getCurrentRoute();
    return { root: routes[index]!.name, key, screen: `${name} ${JSON.stringify(params ?? {})}` };
  });

type Place = Awaited<ReturnType<typeof readPlace>>;

/** The control that a member would take to get out: none that they have pressed here before. */
const findWayOut = (page: Page, pressed: string[]) =>
  page.evaluate(
    ([ways, known]) => {
      const controls = [...document.querySelectorAll<HTMLElement>('[role=button], [role=link], button')]
        .filter((control) => control.checkVisibility({ visibilityProperty: true, opacityProperty: true }))
        .filter((control) => !control.closest('[aria-hidden=true], [inert], [aria-disabled=true]'))
        .map((control) => ({ control, name: (control.ariaLabel ?? control.textContent).trim() }))
        .filter(({ name }) => !known.includes(name));
      const rank = ways.findIndex((way) => controls.some(({ name }) => new RegExp(way, 'i').test(name)));
      const found = controls.find(({ name }) => rank >= 0 && new RegExp(ways[rank]!, 'i').test(name));
      if (!found) return undefined;
      found.control.scrollIntoView({ block: 'nearest' });
      const { left, top, width, height } = found.control.getBoundingClientRect();
      const [x, y] = [left + width / 2, top + height / 2];
      // The screen that was left may still lie over it.
      if (!found.control.contains(document.elementFromPoint(x, y))) return undefined;
      return { name: found.name, rank, x, y };
    },
    [waysOut, pressed] as const,
  );

/** Long enough for a busy machine to show how a screen is left. */
const LOOKS = 25;

/** Leaves the screen by what it shows, until another one is in view. */
async function leave(page: Page, { key, screen }: Place) {
  const pressed: string[] = [];
  for (let look = 0; look < 2 * LOOKS; look += 1) {
    const way = await findWayOut(page, pressed);
    // A way back may come later than the rest.
    const isSure = way && (way.rank < SURE || pressed.length > 0 || look > LOOKS);
    if (isSure) {
      pressed.push(way.name);
      await page.mouse.click(way.x, way.y);
    }
    const isLeft = await page
      .waitForFunction((left) => journeyHandle.navigationRef.getCurrentRoute().key !== left, key, {
        timeout: isSure ? 1500 : 100,
      })
      .catch(() => undefined);
    if (isLeft) return;
  }
  assert.fail(`No way out of ${screen}, after ${pressed.join(', ')}`);
}

async function walkHome(page: Page) {
  const met: string[] = [];
  for (;;) {
    const place = await readPlace(page);
    if (homes.includes(place.root)) return;
    assert.ok(!met.includes(place.screen), `Met twice: ${[...met, place.screen].join(' > ')}`);
    met.push(place.screen);
    await leave(page, place);
  }
}

async function openHome(t: Scope, member: string) {
  // A link may name a tab of the other edition.
  const deadEnds = ['FreemiumTabNavigator'];
  const { page } = await openApp(t, { permissions: ['notifications'], deadEnds });
  await signIn(page, `${member}@kiv.test`);
  await page.waitForFunction(
    (names) => names.includes(journeyHandle.navigationRef.getRootState()?.routes.at(-1)?.name ?? ''),
    homes,
  );
  return page;
}

async function followLink(page: Page, link: string) {
  await page.evaluate(async (url) => {
    const readKeys = () => {
      const { routes } = journeyHandle.navigationRef.getRootState()!;
      return [...routes, journeyHandle.navigationRef.getCurrentRoute()].map(({ key }) => key).join();
    };
    const before = readKeys();
    journeyHandle.followLink(url);
    // Some names lead nowhere in this edition.
    for (let frame = 0; frame < 60 && readKeys() === before; frame += 1)
      await new Promise(requestAnimationFrame);
  }, link);
}

for (const [edition, member] of [
  ['Classic', 'rosa'],
  ['Freemium', 'frank'],
] as const) {
  test(`whoever comes to a screen of the ${edition} edition by a link finds the way home on it`, async (t) => {
    const page = await openHome(t, member);
    const screens = await page.evaluate(() => journeyHandle.navigationRef.getRootState()!.routeNames);
    for (const name of screens) {
      if (notToLeave.some((steps) => steps.test(name))) continue;
      await followLink(page, `kiv://open-screen?screen_name=${name}`);
      await walkHome(page);
    }
  });
}

test('whoever comes by a reminder of their test finds the way home', async (t) => {
  const page = await openHome(t, 'tessa');
  const links = await page.waitForFunction(async () => {
    const planned = await journeyHandle.getScheduledNotifications();
    const found = planned.flatMap(({ content }) => content.data?.link ?? []);
    return found.length > 0 && found;
  });
  for (const link of new Set((await links.jsonValue()) || [])) {
    await followLink(page, link);
    await walkHome(page);
  }
});

test('whoever begins with a search finds the way home', async (t) => {
  const page = await openHome(t, 'rosa');
  const open = (screen?: string) =>
    page.evaluate((name) => {
      // What one of them or another asks for.
      const category = { search_name: 'gut_boosters', name: 'Gut Boosters' };
      const meal = { recipeId: 'three-bean-chilli', foodId: 'none', mealId: 'none', isNewRecipe: true };
      const params = { ...meal, category, type: 'foods' };
      journeyHandle.navigationRef.navigate('SearchStack', name ? { screen: name, params } : undefined);
    }, screen);
  await open();
  const screens = await page.waitForFunction(
    () => journeyHandle.navigationRef.getRootState()?.routes.at(-1)?.state?.routeNames,
  );
  for (const name of (await screens.jsonValue())!) {
    await open(name);
    await walkHome(page);
  }
});

// Each of them leads to a screen that has a way back of its own.
for (const [member, ...presses] of [
  ['hanna', 'Profile', /Gut microbiome score.*New results/, 'Close', 'Skip video'],
  ['hanna', 'Diary', /View your gut health results/, 'Close', 'Skip video'],
  ['rosa', 'Profile', /Gut microbiome score/, 'Continue', 'Play', 'Continue'],
  ['rosa', 'Profile', /Blood sugar control/, 'See my result', 'Continue'],
  ['rosa', 'Foundations', /Up next/, 'Start'],
  ['frank', 'Mastery tab', /Total avocados/],
] as const) {
  test(`${member} finds the way home after pressing ${presses.join(', ')}`, async (t) => {
    const page = await openHome(t, member);
    const control = (name: string | RegExp) =>
      page.getByRole('button', { name }).or(page.getByRole('tab', { name })).filter({ visible: true }).last();
    for (const name of presses) await control(name).click();
    await walkHome(page);
  });
}
