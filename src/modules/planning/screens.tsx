import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';
import type { RecipeToAdd } from './recipe-to-add';

interface PlanParams {
  /** Where the member came from, for analytics. */
  source?: string;
  /** In weeks from the current one: 1 is next week. */
  weekOffset?: number;
  recipeToAdd?: RecipeToAdd;
}

declare module '~/utils/navigation' {
  interface AppRoutes {
    OnboardingIntro: (Omit<PlanParams, 'weekOffset'> & { stage?: number }) | undefined;
    OnboardingDietaryRequirements: { recipeToAdd?: RecipeToAdd } | undefined;
    SavedRecipeSelection: PlanParams | undefined;
    PlanLanding: PlanParams | undefined;
    /** `planUpdated` is true if another screen has just added a recipe to the plan. */
    Plan: (PlanParams & { planUpdated?: boolean }) | undefined;
    NewPlanLoading: (PlanParams & { copyLastPlan?: boolean }) | undefined;
    ShoppingList: { weekOffset?: number } | undefined;
    PreferencesSettingsScreen: undefined;
    DietaryRequirementsSettingsScreen: undefined;
  }
}

const OnboardingIntroScreen = lazyScreen(
  async () => (await import('./onboarding/OnboardingIntroScreen')).OnboardingIntroScreen,
);
const OnboardingDietaryRequirementsScreen = lazyScreen(
  async () =>
    (await import('./onboarding/OnboardingDietaryRequirementsScreen')).OnboardingDietaryRequirementsScreen,
);
const SavedRecipeSelectionScreen = lazyScreen(
  async () => (await import('./saved-recipes/SavedRecipeSelectionScreen')).SavedRecipeSelectionScreen,
);
const PlanningLandingScreen = lazyScreen(
  async () => (await import('./landing/PlanningLandingScreen')).PlanningLandingScreen,
);
const PlanningPlanScreen = lazyScreen(
  async () => (await import('./plan/PlanningPlanScreen')).PlanningPlanScreen,
);
const NewPlanLoadingScreen = lazyScreen(
  async () => (await import('./new-plan/NewPlanLoadingScreen')).NewPlanLoadingScreen,
);

const ShoppingListScreen = lazyScreen(
  async () => (await import('./shopping-list/ShoppingListScreen')).ShoppingListScreen,
);
const PreferencesSettingsScreen = lazyScreen(
  async () => (await import('./diet/PreferencesSettingsScreen')).PreferencesSettingsScreen,
);
const DietaryRequirementsSettingsScreen = lazyScreen(
  async () => (await import('./diet/DietaryRequirementsSettingsScreen')).DietaryRequirementsSettingsScreen,
);

export const planningScreenGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="OnboardingIntro" component={OnboardingIntroScreen} />
    <stack.Screen name="OnboardingDietaryRequirements" component={OnboardingDietaryRequirementsScreen} />
    <stack.Screen name="SavedRecipeSelection" component={SavedRecipeSelectionScreen} />
    <stack.Screen name="PlanLanding" component={PlanningLandingScreen} />
    <stack.Screen name="Plan" component={PlanningPlanScreen} />
    <stack.Screen name="NewPlanLoading" component={NewPlanLoadingScreen} />
    <stack.Screen name="ShoppingList" component={ShoppingListScreen} />
    <stack.Screen name="PreferencesSettingsScreen" component={PreferencesSettingsScreen} />
    <stack.Screen name="DietaryRequirementsSettingsScreen" component={DietaryRequirementsSettingsScreen} />
  </stack.Group>
);
