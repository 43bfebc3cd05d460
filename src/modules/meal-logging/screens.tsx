import { lazyScreen } from '~/shared/navigation/lazy-screen';
import { placeholderScreens } from '~/shared/navigation/placeholder-screens';
import type { ScreensGroup } from '~/shared/navigation/root-stack';
import { CrossFadeAnimation } from '~/shared/navigation/transitions';
import type { FoodsTabContextValue } from '~/shared/search-stack/FoodsTabContext';

declare module '~/utils/navigation' {
  interface AppRoutes {
    AddMeal:
      | {
          resetMealTimeOnDismiss?: boolean;
          importingSharedMeal?: boolean;
          isPhotoLogging?: boolean;
          foodsTabContextValues?: FoodsTabContextValue;
          fadeIn?: boolean;
        }
      | undefined;
    OpenSharedMeal: { mealId: string };
    RecipeOCRIntroduction: undefined;
    DescribeMyMealIntroduction: undefined;
    ImportFromWebIntroduction: undefined;
    BarcodeScanIntroduction: undefined;
    LoggingOnboardingTasks: undefined;
    /** "create" is for what was never saved. */
    AddPhotoToFavouriteMeal: { mealId?: string; mode: 'create' | 'edit' };
    AddPhotoToJournalMeal: { mealId?: string; mode: 'create' | 'edit' };
  }
}

const AddMealScreen = lazyScreen(async () => (await import('./add-meal/AddMealScreen')).AddMealScreen);
const OpenSharedMealScreen = lazyScreen(
  async () => (await import('./shared-meal/OpenSharedMealScreen')).OpenSharedMealScreen,
);
const AddPhotoToFavouriteMealScreen = lazyScreen(
  async () => (await import('./meal-photos/AddPhotoToFavouriteMealScreen')).AddPhotoToFavouriteMealScreen,
);
const AddPhotoToJournalMealScreen = lazyScreen(
  async () => (await import('./meal-photos/AddPhotoToJournalMealScreen')).AddPhotoToJournalMealScreen,
);

/** Within the search stack. */
export const mealLoggingScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen
      name="AddMeal"
      component={AddMealScreen}
      options={({ route: { params } }) => (params?.fadeIn ? CrossFadeAnimation : {})}
    />
    <stack.Screen name="OpenSharedMeal" component={OpenSharedMealScreen} />
    <stack.Screen name="AddPhotoToFavouriteMeal" component={AddPhotoToFavouriteMealScreen} />
    <stack.Screen name="AddPhotoToJournalMeal" component={AddPhotoToJournalMealScreen} />
    {placeholderScreens(stack, [
      'RecipeOCRIntroduction',
      'DescribeMyMealIntroduction',
      'ImportFromWebIntroduction',
      'BarcodeScanIntroduction',
      'LoggingOnboardingTasks',
    ])}
  </stack.Group>
);
