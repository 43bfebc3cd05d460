import { placeholderScreens } from '~/shared/navigation/placeholder-screens';
import type { ScreensGroup } from '~/shared/navigation/root-stack';
import type { RecipeToAdd } from '~/shared/planning/recipe-to-add';

interface PlanParams {
  /** Where the member came from, for analytics. */
  source?: string;
  /** From the current week. */
  weekOffset?: number;
  recipeToAdd?: RecipeToAdd;
}

declare module '~/utils/navigation' {
  interface AppRoutes {
    OnboardingIntro: (Omit<PlanParams, 'weekOffset'> & { stage?: number }) | undefined;
    OnboardingDietaryRequirements: undefined;
    SavedRecipeSelection: PlanParams | undefined;
    PlanLanding: PlanParams | undefined;
    /** Updated: the recipe that was looked for has been added. */
    Plan: (PlanParams & { planUpdated?: boolean }) | undefined;
    NewPlanLoading: (PlanParams & { copyLastPlan?: boolean }) | undefined;
    ShoppingList: { weekOffset?: number } | undefined;
    PreferencesSettingsScreen: undefined;
    DietaryRequirementsSettingsScreen: undefined;
  }
}

export const planningScreenGroup: ScreensGroup = (stack) => (
  <stack.Group>
    {placeholderScreens(stack, [
      'OnboardingIntro',
      'OnboardingDietaryRequirements',
      'SavedRecipeSelection',
      'PlanLanding',
      'Plan',
      'NewPlanLoading',
      'ShoppingList',
      'PreferencesSettingsScreen',
      'DietaryRequirementsSettingsScreen',
    ])}
  </stack.Group>
);
