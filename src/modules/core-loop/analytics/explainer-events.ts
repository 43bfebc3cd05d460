import type { FreemiumEvent } from '~/analytics/freemium/app-events';
import type { UPFClassification } from '~/domain/meal/upf-classification';

/** Why the app loaded an explanation of the meal's score: for the first time, or again after a change. */
export const ExplanationRefreshReason = {
  FirstCall: 'first_call',
  IngredientChanged: 'ingredient_changed',
  IngredientRemoved: 'ingredient_removed',
  ScoreChangeIncrease: 'score_change_increase',
  ScoreChangeDecrease: 'score_change_decrease',
} as const;
export type ExplanationRefreshReason =
  (typeof ExplanationRefreshReason)[keyof typeof ExplanationRefreshReason];

interface MealExplainer {
  /** Number of reloads so far. For the first explanation, the loaded event sends 1 instead of 0. */
  refreshCount: number;
  mealScore: number;
  mealExplainerText: string;
}

interface LoadedMealExplainer extends MealExplainer {
  refreshReason: ExplanationRefreshReason;
  mealUpfClassification?: UPFClassification;
}

export const createConfirmMealExplainerLoadedEvent = (explainer: LoadedMealExplainer): FreemiumEvent => ({
  event_name: 'Confirm_Meal_Explainer_Loaded',
  refresh_count: explainer.refreshCount,
  refresh_reason: explainer.refreshReason,
  meal_score: explainer.mealScore,
  meal_explainer_text: explainer.mealExplainerText,
  meal_upf_classification: explainer.mealUpfClassification,
});

export const createConfirmMealExplainerTappedEvent = (explainer: MealExplainer): FreemiumEvent => ({
  event_name: 'Confirm_Meal_Explainer_Tapped',
  refresh_count: explainer.refreshCount,
  meal_score: explainer.mealScore,
  meal_explainer_text: explainer.mealExplainerText,
});

interface MealExplainerFeedback extends MealExplainer {
  feedback: 'positive' | 'negative';
  mealId: string;
  mealName: string;
}

export const createMealExplainerFeedbackEvent = (feedback: MealExplainerFeedback): FreemiumEvent => ({
  event_name: 'Meal_Explainer_Feedback_Tapped',
  feedback: feedback.feedback,
  meal_id: feedback.mealId,
  meal_name: feedback.mealName,
  meal_score: feedback.mealScore,
  refresh_count: feedback.refreshCount,
  meal_explainer_text: feedback.mealExplainerText,
});
