import { placeholderScreens } from '~/shared/navigation/placeholder-screens';
import type { ScreensGroup } from '~/shared/navigation/root-stack';

declare module '~/utils/navigation' {
  interface AppRoutes {
    OnboardingIntro: { source?: string; stage?: number } | undefined;
    OnboardingDietaryRequirements: undefined;
    SavedRecipeSelection: undefined;
    PlanLanding: { source?: string; recipeToAdd?: object; weekOffset?: number } | undefined;
    Plan: undefined;
    NewPlanLoading: undefined;
    ShoppingList: undefined;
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
