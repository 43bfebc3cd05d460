import type { FeedbackType } from '~/domain/scores/feedback-type';

/** The ways in which the member's body responds to food. */
export type FoodResponseType = 'blood-sugar' | 'blood-fat' | 'gut-health';

/** The categories of a score's factors that members see. */
export const FactorCategoryNames = [
  'protein',
  'fat_quality',
  'salt',
  'gi',
  'sugar',
  'fibre',
  'processing',
  'fruit',
  'vegetable',
  'fermentation',
  'dark_chocolate',
  'meat',
  'fat_quantity',
  'carb_quantity',
  'booster_label',
] as const;

export const GutHealthCategoryKeysArray = ['fruit', 'vegetable', 'fermentation', 'booster_label'] as const;

/** The segments of a response's breakdown, in the order in which they are shown. */
export const FoodResponseFactorBreakdownOrder = [
  'Bad',
  'Poor',
  'Average',
  'Good',
  'Excellent',
  'No Impact',
] as const;
export type FoodResponseBreakdownLabel = (typeof FoodResponseFactorBreakdownOrder)[number];

export const FoodResponsesBreakdownFeedbackTypeMap: Record<FoodResponseBreakdownLabel, FeedbackType> = {
  'No Impact': 'none',
  Good: 'good',
  Average: 'average',
  Poor: 'poor',
  Excellent: 'excellent',
  Bad: 'bad',
};

export interface FoodResponseFactor {
  /** One of `FactorCategoryNames`, or one that members don't see. */
  category: string;
  /** A `FoodResponseBreakdownLabel`. */
  rank?: string;
  /** Relative shares. Their sum can be any number. */
  breakdown?: Partial<Record<FoodResponseBreakdownLabel, number>>;
}

export interface FoodResponse {
  score?: number | null;
  /** A `FoodResponseBreakdownLabel`. */
  rank?: string | null;
  factors?: FoodResponseFactor[] | null;
  /**
   * The member's own score for blood sugar or blood fat, from their test results. It is the same for all
   * foods.
   */
  relevant_person_display_score?: number | null;
}

/** How the member's body responds to a food, a meal or a recipe. */
export interface FoodResponses {
  glucose_response?: FoodResponse | null;
  fat_response?: FoodResponse | null;
  microbiome_response?: FoodResponse | null;
}
