import type { FreemiumEvent } from '~/analytics/freemium/app-events';
import type { UPFClassification } from '~/domain/meal/upf-classification';
import type { ImageSource } from '~/store/slices/core-loop';

export const createConfirmScreenTitleLoadedEvent = (
  time_since_capture: number | undefined,
  title_length: number,
  image_source: ImageSource | undefined,
): FreemiumEvent => ({
  event_name: 'Confirm_Screen_Title_Loaded',
  time_since_capture,
  title_length,
  image_source,
});

interface LoadedConfirmScreen {
  /** Whole milliseconds. */
  time_since_capture: number | undefined;
  is_no_food_detected: boolean;
  number_of_ingredients: number;
  number_of_unmatched_ingredients: number;
  meal_score: number;
  image_source: ImageSource | undefined;
  quick_swaps_shown: boolean;
  meal_upf_classification: UPFClassification | undefined;
}

export const createConfirmScreenLoadedEvent = (screen: LoadedConfirmScreen): FreemiumEvent => ({
  event_name: 'Confirm_Screen_Loaded',
  ...screen,
});

export const createIngredientTappedEvent = (
  action: 'tap' | 'slide',
  image_source: ImageSource | undefined,
): FreemiumEvent => ({ event_name: 'Ingredient_Tapped', action, image_source });

type IngredientEdit =
  'Swap' | 'Delete' | 'Quick_Swap' | 'Undo_Quick_Swap' | 'Quick_Swap_More_Swaps' | 'Add' | 'Quantity';

export const createIngredientEditedEvent = (
  tap_location: IngredientEdit,
  image_source: ImageSource | undefined,
  quantity?: number,
  portion?: string,
): FreemiumEvent => ({
  event_name: 'Ingredient_Edited',
  component: 'Ingredient_Edit_Buttons',
  tap_location,
  image_source,
  ...(quantity !== undefined && { quantity }),
  ...(portion !== undefined && { portion }),
});

export interface SubmittedMeal {
  tapLocation: 'Log' | 'Continue';
  titleEdited: boolean;
  /** Milliseconds. */
  timeSinceConfirmScreenLoaded: number;
  numberOfIngredients: number;
  numberOfIngredientEdits: number;
  mealScoreDelta: number;
  mealCalorieDelta: number;
  isFirstLog?: boolean;
  mealScore: number;
  imageSource?: ImageSource;
  quickSwapsShown: boolean;
  mealUpfClassification?: UPFClassification;
}

const submitted = (event_name: string, meal: SubmittedMeal): FreemiumEvent => ({
  event_name,
  tap_location: meal.tapLocation,
  title_edited: meal.titleEdited,
  time_since_confirm_screen_loaded: meal.timeSinceConfirmScreenLoaded,
  number_of_ingredients: meal.numberOfIngredients,
  number_of_ingredient_edits: meal.numberOfIngredientEdits,
  meal_score_delta: meal.mealScoreDelta,
  meal_calorie_delta: meal.mealCalorieDelta,
  is_first_log: meal.isFirstLog ?? false,
  meal_score: meal.mealScore,
  image_source: meal.imageSource,
  quick_swaps_shown: meal.quickSwapsShown,
  meal_upf_classification: meal.mealUpfClassification,
});

export const createMealSubmittedEvent = (meal: SubmittedMeal) =>
  submitted('Confirm_Screen_Meal_Submitted', meal);

/** For a member's first meal, this event is sent just before `Confirm_Screen_Meal_Submitted`. */
export const createFirstMealLogSubmittedEvent = (meal: SubmittedMeal) =>
  submitted('First_Meal_Log_Submitted', meal);
