import { useHasTestedOnboardingFeatures } from '~/shared/meal-logging/onboarding-tasks/logging-tasks';
import { useSearchNavigation } from '~/utils/navigation';

// Each way to import a recipe starts with an introduction until the member has tried it.

export function useNavigateToImportRecipeFromImage() {
  const navigation = useSearchNavigation();
  const { hasTestedRecipeOCR } = useHasTestedOnboardingFeatures();
  return () => navigation.push(hasTestedRecipeOCR ? 'ImportRecipeFromImage' : 'RecipeOCRIntroduction');
}

export function useNavigateToImportRecipeFromUrl() {
  const navigation = useSearchNavigation();
  const { hasTestedImportFromWeb } = useHasTestedOnboardingFeatures();
  return () => navigation.push(hasTestedImportFromWeb ? 'ImportRecipeFromUrl' : 'ImportFromWebIntroduction');
}

export function useNavigateToImportRecipeFromDescription() {
  const navigation = useSearchNavigation();
  const { hasTestedDMM } = useHasTestedOnboardingFeatures();
  return () => navigation.push(hasTestedDMM ? 'ImportRecipeFromDescription' : 'DescribeMyMealIntroduction');
}
