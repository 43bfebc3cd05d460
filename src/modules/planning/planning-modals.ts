import { lazyScreen } from '~/shared/navigation/lazy-screen';

/** What the app's modal shows of meal plans. */
export const planningModals = {
  MEAL_PLAN_NEXT_PLAN: lazyScreen(
    async () => (await import('./announcements/PlanningNextPlanModalContent')).PlanningNextPlanModalContent,
  ),
  MEAL_PLAN_ONBOARDING: lazyScreen(
    async () => (await import('./announcements/OnboardingModalContent')).OnboardingModalContent,
  ),
};
