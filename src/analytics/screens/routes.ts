import {
  CoreLoopScreens,
  FreemiumMealsAndFoodsScreens,
  FreemiumOnboardingScreens,
  FreemiumProfileScreens,
  FreemiumUGCScreens,
  LearningScreens,
  ReadinessScoreScreens,
  StreakHistoryScreens,
} from '~/utils/navigation';

export interface Route {
  name: string;
  params?: object;
  state?: NavigationTree;
}

/** The part of the navigation state that is needed to find the current screen. */
export interface NavigationTree {
  routes: readonly Route[];
  index?: number;
}

const classicTabs = new Set(['JournalScreen', 'HomeScreen', 'ImproveScreen']);

const freemiumTabs = new Set<string>([
  CoreLoopScreens.Home,
  LearningScreens.LearningContent,
  ReadinessScoreScreens.ReadinessScore,
  FreemiumProfileScreens.FreemiumProfile,
]);

const freemiumScreens = new Set<string>(
  [
    CoreLoopScreens,
    FreemiumOnboardingScreens,
    FreemiumProfileScreens,
    FreemiumUGCScreens,
    StreakHistoryScreens,
    ReadinessScoreScreens,
    FreemiumMealsAndFoodsScreens,
    LearningScreens,
  ].flatMap((screens) => Object.values<string>(screens)),
);

/** Returns the active route of the innermost navigator. */
export function getCurrentRoute(state: NavigationTree): Route | undefined {
  const route = state.routes[state.index ?? 0];
  return route?.state ? getCurrentRoute(route.state) : route;
}

export const getCurrentRouteName = (state: NavigationTree) => getCurrentRoute(state)?.name;

export const isCurrentScreenATab = (state: NavigationTree | undefined) =>
  state !== undefined && classicTabs.has(getCurrentRouteName(state) ?? '');

export const isFreemiumAppScreen = (name: string) => freemiumScreens.has(name);

export const isFreemiumAppTabScreen = (name: string) => freemiumTabs.has(name);
