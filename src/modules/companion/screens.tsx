import { placeholderScreens } from '~/shared/navigation/placeholder-screens';
import { PlaceholderScreen } from '~/shared/navigation/PlaceholderScreen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    HomeScreen: undefined;
    CompanionRecipes: { title: string; recipeType: string; componentName: string };
    CompanionFullScreenInstagramRecipes: { initialIndex?: number; initialVideoPosition?: number } | undefined;
    CompanionFullScreenPodcasts: { initialIndex?: number; componentName: string };
    CompanionFullPodcast: { url: string };
    CompanionBloodSugarExperiments: undefined;
    AcademyArticle: { url: string; topNavigationTitle?: string };
  }
}

/** The first tab of the Classic edition. */
export const CompanionScreen = PlaceholderScreen;

export const companionScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    {placeholderScreens(stack, [
      'CompanionRecipes',
      'CompanionFullScreenInstagramRecipes',
      'CompanionFullScreenPodcasts',
      'CompanionFullPodcast',
      'CompanionBloodSugarExperiments',
      'AcademyArticle',
    ])}
  </stack.Group>
);
