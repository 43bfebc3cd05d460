import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

import type { RecipeType } from './recipes/scored-recipes';

declare module '~/utils/navigation' {
  interface AppRoutes {
    HomeScreen: undefined;
    CompanionRecipes: { title: string; recipeType: RecipeType; componentName: string };
    CompanionFullScreenInstagramRecipes: { initialIndex?: number; initialVideoPosition?: number } | undefined;
    CompanionFullScreenPodcasts: { initialIndex?: number; componentName: string };
    CompanionFullPodcast: { url: string };
    CompanionBloodSugarExperiments: undefined;
    AcademyArticle: { url: string; topNavigationTitle?: string };
  }
}

/** The first tab of the Classic edition. */
export const CompanionScreen = lazyScreen(async () => (await import('./CompanionScreen')).CompanionScreen);

const CompanionRecipesScreen = lazyScreen(
  async () => (await import('./recipes/CompanionRecipesScreen')).CompanionRecipesScreen,
);
const CompanionFullScreenInstagramRecipesScreen = lazyScreen(
  async () =>
    (await import('./videos/CompanionFullScreenInstagramRecipesScreen'))
      .CompanionFullScreenInstagramRecipesScreen,
);
const CompanionFullScreenPodcastsScreen = lazyScreen(
  async () =>
    (await import('./podcasts/CompanionFullScreenPodcastsScreen')).CompanionFullScreenPodcastsScreen,
);
const CompanionFullPodcastScreen = lazyScreen(
  async () => (await import('./podcasts/CompanionFullPodcastScreen')).CompanionFullPodcastScreen,
);
const CompanionBloodSugarExperimentsScreen = lazyScreen(
  async () => (await import('./cards/CompanionBloodSugarExperiments')).CompanionBloodSugarExperimentsScreen,
);
const AcademyArticleScreen = lazyScreen(
  async () => (await import('./articles/AcademyArticleScreen')).AcademyArticleScreen,
);

export const companionScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="CompanionRecipes" component={CompanionRecipesScreen} />
    <stack.Screen
      name="CompanionFullScreenInstagramRecipes"
      component={CompanionFullScreenInstagramRecipesScreen}
    />
    <stack.Screen name="CompanionFullScreenPodcasts" component={CompanionFullScreenPodcastsScreen} />
    <stack.Screen name="CompanionFullPodcast" component={CompanionFullPodcastScreen} />
    <stack.Screen name="CompanionBloodSugarExperiments" component={CompanionBloodSugarExperimentsScreen} />
    <stack.Screen name="AcademyArticle" component={AcademyArticleScreen} />
  </stack.Group>
);
