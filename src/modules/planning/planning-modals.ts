import { lazyScreen } from '~/shared/navigation/lazy-screen';

/** Contents of the app's modal that are about meal plans. */
export const planningModals = {
  MEAL_PLAN_NEXT_PLAN: lazyScreen(
    async () => (await import('./announcements/PlanningNextPlanModalContent')).PlanningNextPlanModalContent,
  ),
  MEAL_PLAN_ONBOARDING: lazyScreen(
    async () => (await import('./announcements/OnboardingModalContent')).OnboardingModalContent,
  ),
};
