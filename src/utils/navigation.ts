import {
  createNavigationContainerRef,
  useNavigation,
  useRoute,
  type NavigationAction,
  type NavigationState,
} from '@react-navigation/native';
import { logIgnored } from 'design-system/base/log-ignored';

import { nameTable } from './name-table';

// With these constants, features and analytics can use route names without importing each other's screens.

export const CoreLoopScreens = nameTable(
  'CoreLoopSplash',
  'Home',
  'Capture',
  'Confirm',
  'MindfulEatingCelebration',
  'MindfulEatingStreak',
  'LevelUp',
  'RewardsSummary',
  'MealRewards',
  'RewardsBreakdown',
  'RewardsCollection',
  'Search',
  'Quiz',
  'QuizComplete',
  'UnlockedReward',
  'UnlockedRewardDetails',
  'UnlockedRewardPremiumCurrency',
  'ScoreExplanation',
  'HomeV2',
  'PlantsCounter',
);

export const FreemiumOnboardingScreens = nameTable(
  'FreemiumOnboarding',
  'Notification',
  'PostCoreLoopOnboarding',
  'YourName',
  'EmailSignup',
  'MarketingOptIn',
  'CreateAccount',
  'AccountCreated',
  'DoYouHaveFood',
  'SnapOrPreDefinedMeal',
  'PreDefinedMealSnap',
  'PreDefinedMeal',
  'OnboardingCompleted',
  'WhatAreBeans',
);

export const FreemiumProfileScreens = nameTable(
  'FreemiumProfile',
  'EditFreemiumProfile',
  'ManageConnections',
  'Legals',
  'DeleteAccount',
  'SwitchToMembershipApp',
  'TestKitEmail',
);

export const StreakHistoryScreens = nameTable('StreakHistory');
export const ReadinessScoreScreens = nameTable('ReadinessScore', 'ReadinessScoreOnboarding');
export const FreemiumMealsAndFoodsScreens = nameTable('MealsDetail', 'FreemiumFoodDetails');
export const LearningScreens = nameTable('LearningContent');
export const FreemiumLevelProgressScreens = nameTable('LevelProgressSummary', 'LevelProgressReward');
export const FreemiumUGCScreens = nameTable('UGCInfo', 'UGCCamera');
export const AppNavigators = nameTable('FreemiumTabNavigator');

/** Parameters for the top level of the learning content. */
export const defaultLearningScreensParams: Record<
  'LearningContent',
  { parentId?: string; grandparentId?: string }
> = {
  LearningContent: { parentId: undefined, grandparentId: undefined },
};

/**
 * All routes with their parameters. Each feature adds its own next to its screens:
 * `declare module '~/utils/navigation' { interface AppRoutes { Confirm: undefined } }`
 */
export interface AppRoutes {
  FreemiumTabNavigator: { screen?: string; params?: object } | undefined;
}

/**
 * Screens that only exist in the stack of the search. Other screens open them with the `screen` parameter of
 * "SearchStack".
 */
export interface SearchRoutes {}

export type RootParams = Pick<AppRoutes, keyof AppRoutes>;
export type SearchParams = Pick<SearchRoutes, keyof SearchRoutes>;

type RouteArguments<Routes, Name extends keyof Routes, Options = never> = undefined extends Routes[Name]
  ? [name: Name, params?: Routes[Name], options?: Options]
  : [name: Name, params: Routes[Name], options?: Options];

/**
 * Navigation for the screen in view. If the screen was closed or covered in the meantime, navigating does
 * nothing.
 *
 * `navigate` returns to a screen that is already open, and `push` always opens a new one. Use `popTo` to go
 * back to a certain screen: if it isn't open, it replaces the current one.
 */
export interface AppNavigation<Routes = RootParams> {
  navigate<Name extends keyof Routes>(...route: RouteArguments<Routes, Name>): void;
  push<Name extends keyof Routes>(...route: RouteArguments<Routes, Name>): void;
  replace<Name extends keyof Routes>(...route: RouteArguments<Routes, Name>): void;
  /** With `merge`, the screen keeps its other parameters. */
  popTo<Name extends keyof Routes>(...route: RouteArguments<Routes, Name, { merge: boolean }>): void;
  reset(state: { index: number; routes: { name: keyof Routes; params?: object }[] }): void;
  setParams(params: object): void;
  goBack(): void;
  canGoBack(): boolean;
  pop(count?: number): void;
  popToTop(): void;
  isFocused(): boolean;
  addListener(
    event: 'focus' | 'blur' | 'beforeRemove' | 'transitionEnd',
    listener: (event: {
      preventDefault: () => void;
      data: { action?: NavigationAction; closing?: boolean };
    }) => void,
  ): () => void;
  dispatch(action: NavigationAction | ((state: NavigationState) => NavigationAction)): void;
}

interface NavigationKit extends Omit<AppNavigation, 'navigate' | 'push'> {
  navigate(name: string, params?: object, options?: { pop?: boolean }): void;
  push(name: string, params?: object): void;
}

/**
 * The screen that is navigating. Its first call may take it out of view, but further calls in the same step
 * still work.
 */
let mover: NavigationKit | undefined;

function mayMove(kit: NavigationKit) {
  if (kit !== mover && !kit.isFocused()) return false;
  mover = kit;
  queueMicrotask(() => {
    mover = undefined;
  });
  return true;
}

const wrapped = new WeakMap<NavigationKit, AppNavigation>();

function wrapNavigation(kit: NavigationKit): AppNavigation {
  const known = wrapped.get(kit);
  if (known) return known;
  const ifInView =
    <Params extends unknown[]>(move: (...params: Params) => void) =>
    (...params: Params) => {
      if (mayMove(kit)) move(...params);
      else logIgnored('navigation from a screen that is out of view', ...params);
    };
  const navigation = {
    ...kit,
    navigate: ifInView((name: string, params?: object) => kit.navigate(name, params, { pop: true })),
    push: ifInView(kit.push),
    replace: ifInView(kit.replace),
    popTo: ifInView(kit.popTo),
    reset: ifInView(kit.reset),
    goBack: ifInView(() => kit.goBack()),
    pop: ifInView(kit.pop),
    popToTop: ifInView(() => kit.popToTop()),
    dispatch: ifInView(kit.dispatch),
  } as AppNavigation;
  wrapped.set(kit, navigation);
  return navigation;
}

export const useAppNavigation = (): AppNavigation =>
  wrapNavigation(useNavigation() as unknown as NavigationKit);

/** For components that only appear in the search. They can also open the screens of its stack by name. */
export type SearchNavigation = AppNavigation<RootParams & SearchParams>;

export const useSearchNavigation = useAppNavigation as () => SearchNavigation;

/** Returns the route of the current screen, with its parameters. */
export const useAppRoute = <Name extends keyof (RootParams & SearchParams)>() =>
  useRoute() as unknown as { key: string; name: Name; params: (RootParams & SearchParams)[Name] };

/** The navigation container, for code outside the screens; the app shell attaches it. */
export const navigationRef = createNavigationContainerRef<RootParams>();
