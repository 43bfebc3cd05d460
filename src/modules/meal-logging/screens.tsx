import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { SearchScreensGroup } from '~/shared/navigation/root-stack';
import { CrossFadeAnimation } from '~/shared/navigation/transitions';
import type { FoodsTabContextValue } from '~/shared/search-stack/FoodsTabContext';

declare module '~/utils/navigation' {
  interface SearchRoutes {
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
    /** Use `create` if the meal isn't saved yet. */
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
const LoggingOnboardingTasksScreen = lazyScreen(
  async () => (await import('./onboarding-tasks/LoggingOnboardingTasksScreen')).LoggingOnboardingTasksScreen,
);
const introductions = () => import('./introductions/introductions');
const RecipeOCRIntroduction = lazyScreen(async () => (await introductions()).RecipeOCRIntroduction);
const DescribeMyMealIntroduction = lazyScreen(async () => (await introductions()).DescribeMyMealIntroduction);
const ImportFromWebIntroduction = lazyScreen(async () => (await introductions()).ImportFromWebIntroduction);
const BarcodeScanIntroduction = lazyScreen(async () => (await introductions()).BarcodeScanIntroduction);

/** Screens for logging meals, as part of the search stack. */
export const mealLoggingScreensGroup: SearchScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen
      name="AddMeal"
      component={AddMealScreen}
      options={({ route: { params } }) => (params?.fadeIn ? CrossFadeAnimation : {})}
    />
    <stack.Screen name="OpenSharedMeal" component={OpenSharedMealScreen} />
    <stack.Screen name="AddPhotoToFavouriteMeal" component={AddPhotoToFavouriteMealScreen} />
    <stack.Screen name="AddPhotoToJournalMeal" component={AddPhotoToJournalMealScreen} />
    <stack.Screen name="RecipeOCRIntroduction" component={RecipeOCRIntroduction} />
    <stack.Screen name="DescribeMyMealIntroduction" component={DescribeMyMealIntroduction} />
    <stack.Screen name="ImportFromWebIntroduction" component={ImportFromWebIntroduction} />
    <stack.Screen name="BarcodeScanIntroduction" component={BarcodeScanIntroduction} />
    <stack.Screen name="LoggingOnboardingTasks" component={LoggingOnboardingTasksScreen} />
  </stack.Group>
);
