import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import type { RootParams, SearchParams } from '~/utils/navigation';

import { openApp, type Scope } from './support/app.ts';
import { goTo } from './support/go-to.ts';
import { screens, searchScreens } from './support/screen-table.ts';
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
  };
  followLink: (url: string) => void;
  getScheduledNotifications: () => Promise<{ content: { data?: { link?: string } } }[]>;
};

/** The member is home on one of these routes. Members without a Home tab only have the diary. */
const homes = ['HomeTabs', 'FreemiumTabNavigator', 'JournalScreen'];

/**
 * Screens that this journey skips: those that open or close by themselves, and developer tools. The
 * onboarding of free members has its own journeys.
 */
const skippedScreens = [
  /^(Dev|UserRequestLogs|.*Splash$|AccessDenied$|OnboardingVideo$)/,
  /^(FreemiumOnboarding|Notification|PostCoreLoopOnboarding|DoYouHaveFood|SnapOrPreDefinedMeal|PreDefinedMeal)/,
  /^(CreateAccount|EmailSignup|YourName|MarketingOptIn|AccountCreated|OnboardingCompleted|WhatAreBeans)$/,
];

const tube = { testingCycle: 1, testConfigurations: [], initialMode: 1 };
const time = { miniTitle: 'Time', heading: 'When was it?', description: '' };
const chilli = { recipeId: 'three-bean-chilli' };

/** Params for screens that need others than `screen-table.ts` has, or that have none there. */
const told: Partial<RootParams & SearchParams> = {
  AcademyArticle: { url: 'about:blank' },
  AddFoodPhotoCamera: { photoType: 'front' },
  AddPhotoToFavouriteMeal: { mode: 'create' },
  AddPhotoToJournalMeal: { mode: 'create' },
  BloodSpotCardCamera: { purpose: 'blood-spot-card-image' },
  BloodTestTassoCantScanBarcode: tube,
  BloodTestTassoScan: tube,
  'Community.PostEditor': { groupId: 'plant_count' },
  CompanionFullPodcast: { url: 'about:blank' },
  CompanionFullScreenPodcasts: { componentName: 'KIV_PODCASTS' },
  CompanionRecipes: { title: 'Breakfasts', recipeType: 'breakfast', componentName: 'BREAKFAST_RECIPES' },
  CouldNotScoreFood: { id: 'kale' },
  FirstTimeLoggingOnboarding: { daysRemaining: 3 },
  GutHealthTestCantScanBarcode: tube,
  GutHealthTestScan: tube,
  Lesson: { url: 'about:blank', participantEventKey: 'LESSON_GO_FOR_GREEN' },
  LevelProgressReward: { rewardCategory: 'FIBRE' },
  MealsDetail: { meal: { nutritionMacros: {} } as never },
  MicrobiomeRetestSelectDate: { startDate: null },
  MicrobiomeScoreDecreasers: { entryPoint: 'video-preview-card' },
  PickStartDate: { canHold: true },
  PickStartDateNotReady: { canHold: true },
  ResultsPlaybackVideo: { videoType: 'bloodSugar' },
  ScanBox: { canHold: true },
  SurveyTask: { participantEventKey: 'COMPLETE_HEALTH_ASSESSMENT' },
  TaskClearTestingSelectDate: { participantEventKey: 'SELECT_START_DATE', text: time },
  TaskConfirmDate: { participantEventKey: 'SELECT_START_DATE', selectedDate: new Date().toISOString() },
  TaskFastingInfo: { fastingTime: 8, fastEndTime: null },
  TaskMeasurementTimePicker: { participantEventKey: 'DO_GUT_HEALTH_TEST', ...time },
  UnderstandingYourMicrobiomeRetestResults: { entryPoint: 'profile' },
  UnlockedReward: { benefit: 'FIBRE' },
  UnlockedRewardDetails: { benefit: 'FIBRE' },
  UnlockedRewardPremiumCurrency: { rewardCount: 2 },
  UpdatedCustomRecipe: chilli,
  UpdatedCustomRecipeEdit: { isNewRecipe: true },
  WrongBarcodeScan: { scanType: 'gut_health_tube', errorType: 'invalid_format' },
  YourBacteria: { entryPoint: 'good' },
  YourBacteriaIntro: { entryPoint: 'good' },
};

const paramsOf = (name: string) =>
  (told as Record<string, object>)[name] ??
  ({ ...screens, ...searchScreens } as Record<string, { params?: object } | null>)[name]?.params;

/** Patterns for the names of buttons that leave a screen, the most likely ones first. */
const waysOut = [
  '^(go )?back$|^(dialog )?close\\b',
  'discard|leave|skip',
  'cancel',
  'later|no,? thanks|not now|got it|done|finish',
  'continue|next|complete|let.s|see|i.m ',
  // Any button, if there is no better one.
  '.',
];
const SURE = 3;

const SIDE_BY_SIDE = 3;

/** After this many checks without a change, a screen counts as loaded. */
const STILL_LOOKS = 6;
const LOOK_MS = 50;

const readPlace = (page: Page) =>
  page.evaluate(() => {
    const { routes, index } = journeyHandle.navigationRef.getRootState()!;
    const { key, name, params } = journeyHandle.navigationRef.getCurrentRoute();
    return { root: routes[index]!.name, key, screen: `${name} ${JSON.stringify(params ?? {})}` };
  });

type Place = Awaited<ReturnType<typeof readPlace>>;

/**
 * Returns the button that a member would press to leave the screen. Skips buttons that were already pressed
 * twice here. Waits until the screen has loaded before it tries less likely buttons. If another screen opens
 * in the meantime, returns `isLeft: true`.
 */
async function findWayOut(page: Page, place: Place, pressed: string[]) {
  const seen = await page.evaluateHandle(() => ({ look: '', times: 0 }));
  const found = await page.waitForFunction(
    ([now, left, ways, known, sure, stillLooks]) => {
      if (journeyHandle.navigationRef.getCurrentRoute().key !== left) return { isLeft: true } as const;
      const isShown = (element: Element) =>
        element.checkVisibility({ visibilityProperty: true, opacityProperty: true }) &&
        !element.closest('[aria-hidden=true], [inert], [aria-disabled=true]');
      const controls = [...document.querySelectorAll<HTMLElement>('[role=button], [role=link], button')]
        .filter(isShown)
        .map((control) => ({ control, name: (control.ariaLabel ?? control.textContent).trim() }));
      const isLoading = [...document.querySelectorAll('[role=progressbar]:not([aria-valuenow])')].some(
        isShown,
      );
      const look = controls.map(({ name }) => name).join();
      now.times = look === now.look && !isLoading ? now.times + 1 : 0;
      now.look = look;

      // Each button may be pressed twice: a screen that is still opening may ignore the first press.
      const open = controls.filter(({ name }) => known.indexOf(name) === known.lastIndexOf(name));
      const isStill = now.times >= stillLooks;
      for (const [rank, way] of ways.entries()) {
        if (!isStill && (rank >= sure || known.length > 0)) return undefined;
        for (const { control, name } of open.filter((one) => new RegExp(way, 'i').test(one.name))) {
          control.scrollIntoView({ block: 'nearest' });
          const box = control.getBoundingClientRect();
          const [x, y] = [box.left + box.width / 2, box.top + box.height / 2];
          // Skips buttons that are covered by a dialog, or by the previous screen while it closes.
          if (control.contains(document.elementFromPoint(x, y)))
            return { isLeft: false, name, x, y } as const;
        }
      }
      return undefined;
    },
    [seen, place.key, waysOut, pressed, SURE, STILL_LOOKS] as const,
    { polling: LOOK_MS },
  );
  return (await found.jsonValue())!;
}

/** Presses buttons on the screen until another screen is in view. */
async function leave(page: Page, place: Place) {
  const pressed: string[] = [];
  for (;;) {
    const way = await findWayOut(page, place, pressed).catch((cause: unknown) => {
      throw new Error(`Found no button that leaves ${place.screen}, after pressing ${pressed.join(', ')}`, {
        cause,
      });
    });
    if (way.isLeft) return;
    pressed.push(way.name);
    await page.mouse.click(way.x, way.y);
  }
}

async function walkHome(page: Page) {
  const met: string[] = [];
  for (;;) {
    const place = await readPlace(page);
    if (homes.includes(place.root)) return;
    assert.ok(
      !met.includes(place.screen),
      `Came back to the same screen: ${[...met, place.screen].join(' > ')}`,
    );
    met.push(place.screen);
    await leave(page, place);
  }
}

/** Signs the member in on `count` phones, and waits until each shows its home screen. */
async function openHome(t: Scope, member: string, count = 1) {
  // A link may name a tab of the other edition, which has no screen here.
  const deadEnds = ['FreemiumTabNavigator'];
  const { page, openPhone, control } = await openApp(t, {
    permissions: ['notifications'],
    deviceScaleFactor: 1,
    deadEnds,
  });
  await control({ flag: 'enable_dev_menu_access', variation: 'on' });
  await page.reload();
  const phones = [page];
  while (phones.length < count) phones.push(await openPhone());
  await Promise.all(
    phones.map(async (phone) => {
      await signIn(phone, `${member}@kiv.test`);
      await phone.waitForFunction(
        (names) => names.includes(journeyHandle.navigationRef.getRootState()?.routes.at(-1)?.name ?? ''),
        homes,
      );
    }),
  );
  return phones;
}

async function followLink(page: Page, link: string) {
  await page.evaluate(async (url) => {
    const readKeys = () => {
      const { routes } = journeyHandle.navigationRef.getRootState()!;
      return [...routes, journeyHandle.navigationRef.getCurrentRoute()].map(({ key }) => key).join();
    };
    const before = readKeys();
    journeyHandle.followLink(url);
    // Waits for 60 frames at most, because some links open nothing in this edition.
    for (let frame = 0; frame < 60 && readKeys() === before; frame += 1)
      await new Promise(requestAnimationFrame);
  }, link);
}

type Visit = (page: Page) => Promise<unknown>;

/** Opens each screen, and goes home from it. The phones share the visits and work in parallel. */
async function leaveAll(pages: Page[], visits: Visit[]) {
  const ahead = visits.values();
  const walk = async (page: Page) => {
    for (const open of ahead) {
      await open(page);
      await walkHome(page);
    }
  };
  await Promise.all(pages.map(walk));
}

for (const [edition, member] of [
  ['Classic', 'rosa'],
  ['Freemium', 'frank'],
] as const) {
  test(`the screens of the ${edition} edition have a way home`, async (t) => {
    const pages = await openHome(t, member, SIDE_BY_SIDE);
    const names = await pages[0]!.evaluate(() => journeyHandle.navigationRef.getRootState()!.routeNames);
    const visits = names
      .filter((name) => !skippedScreens.some((steps) => steps.test(name)))
      .map((name): Visit => {
        const params = paramsOf(name);
        return (page) =>
          params ? goTo(page, name, params) : followLink(page, `kiv://open-screen?screen_name=${name}`);
      });
    await leaveAll(pages, visits);
  });
}

test('the screens that test reminders open have a way home', async (t) => {
  const [page] = await openHome(t, 'tessa');
  const links = await page!.waitForFunction(async () => {
    const planned = await journeyHandle.getScheduledNotifications();
    const found = planned.flatMap(({ content }) => content.data?.link ?? []);
    return found.length > 0 && found;
  });
  const visits = [...new Set((await links.jsonValue()) || [])].map(
    (link): Visit =>
      (own) =>
        followLink(own, link),
  );
  await leaveAll([page!], visits);
});

test('the screens of the search have a way home', async (t) => {
  const pages = await openHome(t, 'rosa', SIDE_BY_SIDE);
  await goTo(pages[0]!, 'SearchStack');
  const names = await pages[0]!.waitForFunction(
    () => journeyHandle.navigationRef.getRootState()?.routes.at(-1)?.state?.routeNames,
  );
  await walkHome(pages[0]!);
  const visits = (await names.jsonValue())!.map(
    (screen): Visit =>
      (page) =>
        goTo(page, 'SearchStack', { screen, params: paramsOf(screen) }),
  );
  await leaveAll(pages, visits);
});

// For each member, lists of buttons to press. The screen at the end of each list has its own way back.
for (const [member, ...ways] of [
  [
    'hanna',
    ['Profile', /Gut microbiome score.*New results/, 'Close', 'Skip video'],
    ['Diary', /View your gut health results/, 'Close', 'Skip video'],
  ],
  [
    'rosa',
    ['Profile', /Gut microbiome score/, 'Continue', 'Play', 'Continue'],
    ['Profile', /Blood sugar control/, 'See my result', 'Continue'],
    ['Foundations', /Up next/, 'Start'],
  ],
  ['frank', ['Mastery tab', /Total avocados/]],
] as const) {
  test(`${member} finds the way home from screens that are several presses away`, async (t) => {
    const phones = await openHome(t, member, ways.length);
    const press = async (own: Page, names: readonly (string | RegExp)[]) => {
      const control = (name: string | RegExp) =>
        own.getByRole('button', { name }).or(own.getByRole('tab', { name })).filter({ visible: true }).last();
      for (const name of names) await control(name).click();
      await walkHome(own);
    };
    await Promise.all(ways.map((names, index) => press(phones[index]!, names)));
  });
}
