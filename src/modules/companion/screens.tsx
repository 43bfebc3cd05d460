import { lazyScreen } from '~/shared/navigation/lazy-screen';
import { placeholderScreens } from '~/shared/navigation/placeholder-screens';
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
const CompanionBloodSugarExperimentsScreen = lazyScreen(
  async () => (await import('./cards/CompanionBloodSugarExperiments')).CompanionBloodSugarExperimentsScreen,
);
const AcademyArticleScreen = lazyScreen(
  async () => (await import('./articles/AcademyArticleScreen')).AcademyArticleScreen,
);

export const companionScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="CompanionRecipes" component={CompanionRecipesScreen} />
    {placeholderScreens(stack, [
      'CompanionFullScreenInstagramRecipes',
      'CompanionFullScreenPodcasts',
      'CompanionFullPodcast',
    ])}
    <stack.Screen name="CompanionBloodSugarExperiments" component={CompanionBloodSugarExperimentsScreen} />
    <stack.Screen name="AcademyArticle" component={AcademyArticleScreen} />
  </stack.Group>
);
