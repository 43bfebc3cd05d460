import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import type { RootParams } from '~/utils/navigation';

import { openApp, type Scope } from './support/app.ts';
import { goTo } from './support/go-to.ts';
import { openingOf, screens, searchScreens } from './support/screen-table.ts';
import { signIn } from './support/sign-in.ts';

declare const journeyHandle: {
  navigationRef: {
    getRootState: () => { routeNames: string[]; routes: { name: string }[] } | undefined;
    dispatch: (action: { type: string }) => void;
  };
  setFontScale: (scale: number) => void;
};

const windows = [
  { name: 'a small phone', viewport: { width: 360, height: 640 }, fontScale: 1 },
  { name: 'large letters', viewport: { width: 390, height: 844 }, fontScale: 2 },
] as const;

/** Waits until the screen in view has loaded and stands still: a few frames, as nothing slides here. */
const comeToRest = (page: Page) =>
  page.evaluate(async () => {
    const isShown = (element: Element) =>
      element.checkVisibility({ visibilityProperty: true }) && !element.closest('[inert]');
    const findShown = (selector: string) => [...document.querySelectorAll(selector)].filter(isShown);
    const patience = performance.now() + 5000;
    for (let look = '', still = 0; still < 8 && performance.now() < patience;) {
      await new Promise(requestAnimationFrame);
      const isLoading = findShown('[role=progressbar]:not([aria-valuenow])').length > 0;
      const now = findShown('[role=heading], [role=button], [role=tab]')
        .map((element) => element.getBoundingClientRect())
        .map(({ x, y, height }) => [x, y, height].map(Math.round).join())
        .join(' ');
      still = now === look && !isLoading ? still + 1 : 0;
      look = now;
    }
  });

/** Names what ends below the fold where no fade says that the screen goes on. */
const findHidden = (page: Page) =>
  page.evaluate(() => {
    const isOpen = (element: Element) =>
      element.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
      !element.closest('[aria-hidden=true], [inert], [role=spinbutton]');
    /** Where what holds the element cuts it off. */
    const findFoot = (element: Element | null): number => {
      if (!element) return innerHeight;
      const { overflowY } = getComputedStyle(element);
      const foot = overflowY === 'visible' ? Infinity : element.getBoundingClientRect().bottom;
      return Math.min(foot, findFoot(element.parentElement));
    };
    const fades = [...document.querySelectorAll('[style*=linear-gradient]')]
      .filter(isOpen)
      .map((fade) => fade.getBoundingClientRect())
      .filter(({ height }) => height === 24)
      .map(({ bottom }) => bottom);
    /** It ends where the page is cut off, or above the controls that lie over its foot. */
    const hasFade = (foot: number) => fades.some((fade) => fade < foot + 4 && fade > foot - 200);

    const hidden: string[] = [];
    const look = (holder: Element, { bottom, left, right, width }: DOMRect, name: string) => {
      if (width === 0 || right <= 0 || left >= innerWidth || !isOpen(holder)) return;
      const foot = findFoot(holder.parentElement);
      if (bottom > foot + 2 && !hasFade(foot)) hidden.push(name);
    };
    const texts = document.createTreeWalker(document.getElementById('root')!, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const text = document.createRange();
      text.selectNode(texts.currentNode);
      const name = texts.currentNode.textContent!.trim();
      // A number alone, or a dot, may roll or stand half behind its neighbour.
      if (/\p{L}/u.test(name)) look(texts.currentNode.parentElement!, text.getBoundingClientRect(), name);
    }
    for (const field of document.querySelectorAll('input, textarea')) {
      look(field, field.getBoundingClientRect(), `the field ${field.ariaLabel}`);
    }
    return hidden;
  });

/** Looks at the screen in view in both windows, and begins with the one that it stands in. */
function createGlance(page: Page) {
  const faults: string[] = [];
  let order = [...windows];
  const glance = async (screen: string) => {
    for (const { name, viewport, fontScale } of order) {
      await page.setViewportSize(viewport);
      await page.evaluate((scale) => journeyHandle.setFontScale(scale), fontScale);
      await comeToRest(page);
      let [first] = await findHidden(page);
      if (first) {
        // What came late has only just been laid out.
        await page.waitForTimeout(1000);
        await comeToRest(page);
        [first] = await findHidden(page);
      }
      if (first) faults.push(`${screen}, ${name}: ${first}`);
    }
    order = order.toReversed();
  };
  return { faults, glance };
}

/** Whether there was another page of instructions. */
const turnPage = (page: Page) =>
  page.evaluate(() => {
    const next = [...document.querySelectorAll<HTMLElement>('[aria-label="Next page"]')].find(
      (arrow) =>
        arrow.checkVisibility({ opacityProperty: true }) && !arrow.closest('[inert], [aria-hidden=true]'),
    );
    next?.click();
    return next !== undefined;
  });

type Route = keyof RootParams;

const lesson = { levelId: 'foundations-1', taskId: 'foundations-1-scores' };
/** What a screen is opened with, where that isn't in the table of screens. */
const given: { [Name in Route]?: RootParams[Name] } = {
  'Community.PostEditor': { groupId: 'plant_count' },
  LevelProgressReward: { rewardCategory: 'FIBRE' },
  ModularResultsPlaybackOnboarding: { resultsType: 'metabolic' },
  ProgramChallengeProgress: { levelId: 'foundations-1', taskId: 'foundations-1-log' },
  ProgramLessonContent: lesson,
  ProgramLessonInstructions: lesson,
  ProgramLessonTakeaway: lesson,
  ProgramTaskIntro: lesson,
  ReadinessScoreOnboarding: { origin: 'home' },
  UnlockedRewardPremiumCurrency: { rewardCount: 5 },
  YourBacteria: { entryPoint: 'good' },
  YourBacteriaIntro: { entryPoint: 'good' },
};

/** They can't be opened without what the member has just done, or show a page from elsewhere. */
const notByItself = new Set<string>([
  'AcademyArticle',
  'AddFoodPhotoCamera',
  'AddPhotoToFavouriteMeal',
  'AddPhotoToJournalMeal',
  'CompanionFullPodcast',
  'CompanionFullScreenPodcasts',
  'CompanionRecipes',
  'CouldNotScoreFood',
  'EdiblesSearchFilters',
  'FeedbackForm',
  'FirstTimeLoggingOnboarding',
  'GutHealthTestCantScanBarcode',
  'GutHealthTestScan',
  'BloodTestTassoCantScanBarcode',
  'BloodTestTassoScan',
  'BloodSpotCardCamera',
  'Lesson',
  'MealsDetail',
  'MicrobiomeRetestSelectDate',
  'SetMealReachOut',
  'SetMealStart',
  'SurveyTask',
  'TaskClearTestingSelectDate',
  'TaskConfirmDate',
  'TaskFastingInfo',
  'TaskMeasurementTimePicker',
  'UnlockedReward',
  'UnlockedRewardDetails',
  'UpdatedCustomRecipe',
  'UpdatedCustomRecipeEdit',
  'WrongBarcodeScan',
]);
/** At its foot stands the edge of a sheet, which is pulled up. */
const endsInSheet = 'StartMealSearchScreen';
/** Ways in and out, and what is for developers. */
const notForMembers =
  /^(Dev|UserRequestLogs|QuizComplete|SearchStack|HomeTabs|FreemiumTab|.*Splash$|AccessDenied$)/;
/** On the test day they hold instructions, which others have followed long ago. */
const testTasks = /Blood|Gut|Stool|Sensor|SetMeal|Fast|Hydrate|Prepare|TestDay|SetupDay|DescribeDiet/;

interface Walk {
  member: string;
  tabs?: readonly string[];
  /** Pressed first: the screens of a task ask about the one that was begun. */
  task?: string;
  isTheirs: (route: string) => boolean;
}

const walks: Walk[] = [
  {
    member: 'rosa',
    tabs: ['HomeScreen', 'FoodsHomeScreen', 'JournalScreen', 'ImproveScreen', 'Community'],
    isTheirs: (route) => !testTasks.test(route) || /Playback/.test(route),
  },
  {
    member: 'tessa',
    task: 'Eat & log your breakfast muffins',
    isTheirs: (route) => testTasks.test(route),
  },
  {
    member: 'frank',
    tabs: ['Home', 'ReadinessScore', 'LearningContent', 'FreemiumProfile'],
    isTheirs: () => true,
  },
];

async function openHome(t: Scope, member: string) {
  const { page } = await openApp(t, { permissions: ['notifications'], viewport: windows[0].viewport });
  await signIn(page, `${member}@kiv.test`);
  const home = await page.waitForFunction(
    () =>
      journeyHandle.navigationRef
        .getRootState()
        ?.routes.at(-1)
        ?.name.match(/^(HomeTabs|FreemiumTabNavigator|JournalScreen)$/)?.[0],
  );
  return { page, home: await home.jsonValue() };
}

for (const { member, tabs = [], task, isTheirs } of walks) {
  test(`at first glance ${member} sees what matters on each screen, or that it goes on`, async (t) => {
    const { page, home } = await openHome(t, member);
    const { faults, glance } = createGlance(page);
    const visit = async (name: string, ...to: [route: string, params?: object]) => {
      await goTo(page, ...to);
      await comeToRest(page);
      const isOpen = await page.evaluate(() => journeyHandle.navigationRef.getRootState() !== undefined);
      assert.ok(isOpen, `${name} brought the app down`);
      await glance(name);
      for (let number = 2; await turnPage(page); number += 1) await glance(`${name}, page ${number}`);
      // All that lie under the next one would be laid out again with it, in both windows.
      await page.evaluate(() => {
        const { getRootState, dispatch } = journeyHandle.navigationRef;
        if (getRootState()!.routes.length > 1) dispatch({ type: 'POP_TO_TOP' });
      });
    };
    if (task) await page.getByText(task).click();
    for (const screen of tabs) await visit(screen, home!, { screen });
    if (member === 'rosa') {
      for (const [screen, line] of Object.entries(searchScreens)) {
        if (!notByItself.has(screen) && screen !== endsInSheet)
          await visit(screen, 'SearchStack', { screen, params: openingOf(line).params });
      }
    }
    const routes = await page.evaluate(() => journeyHandle.navigationRef.getRootState()!.routeNames);
    for (const route of routes as Route[]) {
      if (route === home || notByItself.has(route) || notForMembers.test(route) || !isTheirs(route)) continue;
      const { isTab, params = given[route] } = openingOf(screens[route]);
      if (!isTab) await visit(route, route, params);
    }
    assert.deepEqual(faults, []);
  });
}
