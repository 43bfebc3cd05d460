import { placeholderScreens } from '~/shared/navigation/placeholder-screens';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    AddMeal:
      | {
          resetMealTimeOnDismiss?: boolean;
          importingSharedMeal?: boolean;
          isPhotoLogging?: boolean;
          foodsTabContextValues?: object;
          fadeIn?: boolean;
        }
      | undefined;
    OpenSharedMeal: { mealId: string };
    RecipeOCRIntroduction: undefined;
    DescribeMyMealIntroduction: undefined;
    ImportFromWebIntroduction: undefined;
    BarcodeScanIntroduction: undefined;
    LoggingOnboardingTasks: undefined;
    AddPhotoToFavouriteMeal: { mealId: string; mode: string };
    AddPhotoToJournalMeal: { mealId: string; mode: string };
  }
}

/** Within the search stack. */
export const mealLoggingScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    {placeholderScreens(stack, [
      'AddMeal',
      'OpenSharedMeal',
      'RecipeOCRIntroduction',
      'DescribeMyMealIntroduction',
      'ImportFromWebIntroduction',
      'BarcodeScanIntroduction',
      'LoggingOnboardingTasks',
      'AddPhotoToFavouriteMeal',
      'AddPhotoToJournalMeal',
    ])}
  </stack.Group>
);
