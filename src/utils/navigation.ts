import {
  createNavigationContainerRef,
  useNavigation,
  useRoute,
  type NavigationAction,
  type NavigationState,
} from '@react-navigation/native';

import { nameTable } from './name-table';

// Route names are constants here, where features and analytics both reach them without knowing each other's screens.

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

/** The top level of the learning content. */
export const defaultLearningScreensParams: Record<
  'LearningContent',
  { parentId?: string; grandparentId?: string }
> = {
  LearningContent: { parentId: undefined, grandparentId: undefined },
};

/**
 * Every route with its parameters. A feature adds its own beside its screens:
 * `declare module '~/utils/navigation' { interface AppRoutes { Confirm: undefined } }`
 */
export interface AppRoutes {
  FreemiumTabNavigator: { screen?: string; params?: object } | undefined;
}

/** The screens that stand only within the search's stack; others open them as the `screen` of "SearchStack". */
export interface SearchRoutes {}

export type RootParams = Pick<AppRoutes, keyof AppRoutes>;
export type SearchParams = Pick<SearchRoutes, keyof SearchRoutes>;

type RouteArguments<Routes, Name extends keyof Routes, Options = never> = undefined extends Routes[Name]
  ? [name: Name, params?: Routes[Name], options?: Options]
  : [name: Name, params: Routes[Name], options?: Options];

/**
 * What the screen in view may do: from one that was left or covered meanwhile, a move does nothing. `navigate` returns to
 * a screen that is already open instead of opening it again, `push` opens another one. A way back that names its screen
 * takes `popTo`: where that one isn't open, it comes in place of the present one instead of on top.
 */
export interface AppNavigation<Routes = RootParams> {
  navigate<Name extends keyof Routes>(...route: RouteArguments<Routes, Name>): void;
  push<Name extends keyof Routes>(...route: RouteArguments<Routes, Name>): void;
  replace<Name extends keyof Routes>(...route: RouteArguments<Routes, Name>): void;
  /** With `merge` the screen keeps what else it was opened with. */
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

/** Whose step is under way. Its first move may take the screen out of view; those that follow in one go still count. */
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

/** What only shows within the search's stack opens the screens there by name too. */
export type SearchNavigation = AppNavigation<RootParams & SearchParams>;

export const useSearchNavigation = useAppNavigation as () => SearchNavigation;

/** The parameters of the screen that is shown. */
export const useAppRoute = <Name extends keyof (RootParams & SearchParams)>() =>
  useRoute() as unknown as { key: string; name: Name; params: (RootParams & SearchParams)[Name] };

/** The navigation container, for code outside the screens; the app shell attaches it. */
export const navigationRef = createNavigationContainerRef<RootParams>();
