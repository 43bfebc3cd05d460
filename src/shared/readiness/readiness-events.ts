import type { FreemiumEvent } from '~/analytics/freemium/app-events';

/** Returns the analytics properties for a view of the readiness score. */
export const createReadinessScreenViewedEvent = (view: {
  entryPoint?: string;
  readinessScore?: number;
  numberOfMeals?: number;
  totalCalories?: number;
}) => ({
  entry_point: view.entryPoint,
  readiness_score: view.readinessScore,
  number_of_meals: view.numberOfMeals,
  total_calories: view.totalCalories,
});

export const createReadinessScoreOnboardingScreenViewedEvent = (view: {
  origin: string;
  pageName: string;
  /** From 1. */
  rank: number;
}): FreemiumEvent => ({ event_name: 'Readiness_Score_Onboarding_Screen_Viewed', ...view });

export const createReadinessScoreMealHistoryItemTappedEvent = (
  meal_name = '',
  meal_score?: number,
): FreemiumEvent => ({ event_name: 'Readiness_Score_Meal_History_Item_Tapped', meal_name, meal_score });

export const createReadinessScoreDriversItemTappedEvent = (
  tap_location: 'Open' | 'Close' | 'Food',
  driver: { type: string; value: number },
): FreemiumEvent => ({
  event_name: 'Readiness_Score_Drivers_Item_Tapped',
  tap_location,
  driver_name: driver.type,
  driver_value: driver.value,
});

export const createReadinessScoreActivityItemTappedEvent = (
  tap_location: 'Refresh' | 'Sleep' | 'Steps',
): FreemiumEvent => ({ event_name: 'Readiness_Score_Activity_Item_Tapped', tap_location });

export const createReadinessScoreExplainerTappedEvent = (explainer_text: string): FreemiumEvent => ({
  event_name: 'Readiness_Score_Explainer_Tapped',
  explainer_text,
});

export const createReadinessScoreExplainerViewedEvent = (explainer_text: string): FreemiumEvent => ({
  event_name: 'Readiness_Score_Explainer_Viewed',
  explainer_text,
});
