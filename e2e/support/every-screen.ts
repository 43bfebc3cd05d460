import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import type { Database } from '../../backend/kept/database.ts';
import { participantEvents } from '../../backend/kept/participant-events.ts';
import { specimenEvents } from '~/domain/test-programme/specimens';
import { taskRoutes } from '~/shared/test-programme/task-routes';
import type { RootParams, SearchParams } from '~/utils/navigation';

import { openApp, type Scope } from './app.ts';
import { goTo } from './go-to.ts';
import { openingOf, screens, searchScreens } from './screen-table.ts';
import { signIn } from './sign-in.ts';

declare const journeyHandle: {
  navigationRef: {
    getRootState: () => { routeNames: string[]; routes: { name: string }[] } | undefined;
    dispatch: (action: { type: string }) => void;
  };
  setFontScale: (scale: number) => void;
};

export interface Window {
  name: string;
  viewport: { width: number; height: number };
  fontScale: number;
}

/**
 * Waits until the screen has loaded and its controls haven't moved for 8 frames, but no longer than 5
 * seconds. So few frames are enough, because there are no animations.
 */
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

/**
 * Returns `glance`, which checks the current screen in all windows, and the faults that it has found. Each
 * check begins with the window in which the last one ended.
 */
function createGlance(page: Page, windows: readonly Window[], findFaults: (page: Page) => Promise<string[]>) {
  const faults: string[] = [];
  let order = [...windows];
  const glance = async (screen: string) => {
    for (const { name, viewport, fontScale } of order) {
      await page.setViewportSize(viewport);
      await page.evaluate((scale) => journeyHandle.setFontScale(scale), fontScale);
      await comeToRest(page);
      let [first] = await findFaults(page);
      if (first) {
        // Content that arrived late may not be laid out yet, so this checks again.
        await page.waitForTimeout(1000);
        await comeToRest(page);
        [first] = await findFaults(page);
      }
      if (first) faults.push(`${screen}, ${name}: ${first}`);
    }
    order = order.toReversed();
  };
  return { faults, glance };
}

type Route = keyof RootParams;

const lesson = { levelId: 'foundations-1', taskId: 'foundations-1-scores' };
/** Params for screens that have none in the table of screens. */
const given: Partial<RootParams & SearchParams> = {
  'Community.PostEditor': { groupId: 'plant_count' },
  LevelProgressReward: { rewardCategory: 'FIBRE' },
  ModularResultsPlaybackOnboarding: { resultsType: 'metabolic' },
  PickStartDate: { canHold: true },
  ProgramChallengeProgress: { levelId: 'foundations-1', taskId: 'foundations-1-log' },
  ProgramLessonContent: lesson,
  ProgramLessonInstructions: lesson,
  ProgramLessonTakeaway: lesson,
  ProgramTaskIntro: lesson,
  ReadinessScoreOnboarding: { origin: 'home' },
  UnlockedRewardPremiumCurrency: { rewardCount: 5 },
  UpdatedCustomRecipeEdit: { isNewRecipe: true },
  YourBacteria: { entryPoint: 'good' },
  YourBacteriaIntro: { entryPoint: 'good' },
};

/**
 * Screens that can't be opened on their own, because they need something that the member has just done. Some
 * others show an external page.
 */
const needsEarlierSteps = new Set<string>([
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
  'WrongBarcodeScan',
]);
/** This screen ends with the upper edge of a sheet, which the member can pull up. */
const screenWithSheet = 'StartMealSearchScreen';
/** Navigators, splash screens and developer tools. They aren't checked. */
const notForMembers =
  /^(Dev|UserRequestLogs|QuizComplete|SearchStack|HomeTabs|FreemiumTab|.*Splash$|AccessDenied$)/;
/**
 * Screens with instructions for tests. They are opened as tessa, because the others have completed their
 * tests.
 */
const testTasks = /Blood|Gut|Stool|Sensor|SetMeal|Fast|Hydrate|Prepare|TestDay|SetupDay|DescribeDiet/;

interface Walk {
  member: string;
  tabs?: readonly string[];
  /** Texts to press first. They begin a task, which the task's other screens need. */
  presses?: readonly string[];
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
    // The record of her sensor is deleted, so she can only continue if she has already eaten.
    presses: ['Eat & log your breakfast muffins', 'I’ve already eaten the test meal'],
    isTheirs: (route) => testTasks.test(route),
  },
  {
    member: 'frank',
    tabs: ['Home', 'ReadinessScore', 'LearningContent', 'FreemiumProfile'],
    isTheirs: () => true,
  },
];

/**
 * Deletes the records of completed tasks, because completed tasks no longer show their instructions. Keeps
 * the samples for rosa, because her results depend on them.
 */
const undoTasks = (member: string) => (database: Database) => {
  const kept: string[] = member === 'rosa' ? Object.values(specimenEvents) : [];
  for (const event_type of Object.keys(taskRoutes)) {
    if (!kept.includes(event_type)) participantEvents(database).remove({ event_type });
  }
};

async function openHome(t: Scope, member: string, viewport: Window['viewport']) {
  const { page } = await openApp(t, { permissions: ['notifications'], viewport, addData: undoTasks(member) });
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

/**
 * Returns a walk for each member. Together, the walks open the screens of the table, and fail if `findFaults`
 * finds anything. Journeys have to call `test` themselves: if a test fails, `run.ts` repeats the file that
 * called it.
 */
export const walksThroughEveryScreen = (
  windows: readonly [Window, ...Window[]],
  findFaults: (page: Page) => Promise<string[]>,
  turnPage?: (page: Page) => Promise<boolean>,
) =>
  walks.map(({ member, tabs = [], presses = [], isTheirs }) => ({
    member,
    async walk(t: Scope) {
      const { page, home } = await openHome(t, member, windows[0].viewport);
      const { faults, glance } = createGlance(page, windows, findFaults);
      const visit = async (name: string, ...to: [route: string, params?: object]) => {
        await goTo(page, ...to);
        await comeToRest(page);
        const isOpen = await page.evaluate(() => journeyHandle.navigationRef.getRootState() !== undefined);
        assert.ok(isOpen, `The app crashed on ${name}`);
        await glance(name);
        for (let number = 2; await turnPage?.(page); number += 1) await glance(`${name}, page ${number}`);
        // Closes the screen. Otherwise it would be laid out again in each window, below the next screen.
        await page.evaluate(() => {
          const { getRootState, dispatch } = journeyHandle.navigationRef;
          if (getRootState()!.routes.length > 1) dispatch({ type: 'POP_TO_TOP' });
        });
      };
      for (const text of presses) await page.getByText(text).click();
      for (const screen of tabs) await visit(screen, home!, { screen });
      if (member === 'rosa') {
        for (const [screen, line] of Object.entries(searchScreens)) {
          if (!needsEarlierSteps.has(screen) && screen !== screenWithSheet)
            await visit(screen, 'SearchStack', {
              screen,
              params: openingOf(line).params ?? given[screen as keyof SearchParams],
            });
        }
      }
      const routes = await page.evaluate(() => journeyHandle.navigationRef.getRootState()!.routeNames);
      for (const route of routes as Route[]) {
        if (route === home || needsEarlierSteps.has(route) || notForMembers.test(route) || !isTheirs(route))
          continue;
        const { isTab, params = given[route] } = openingOf(screens[route]);
        if (!isTab) await visit(route, route, params);
      }
      assert.deepEqual(faults, []);
    },
  }));
