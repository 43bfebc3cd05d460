import type { TextServing } from '~/domain/meal/dish';
import type { Food } from '~/domain/meal/food';

type OrNull<T> = { [Field in keyof T]: T[Field] | null };

interface RecognisedFood extends Omit<Food, 'name' | 'brand_name' | 'photos'> {
  name: string | null;
  brand_name?: string | null;
  photos?: OrNull<{ id: string; url: string }>[];
}

/** A food that was recognised in a photo or a text, as the service sends it. */
export interface RecognisedServing {
  id?: string;
  food: RecognisedFood;
  quantity: number;
  unit?: string | null;
  serving_size?: {
    id?: string;
    name: string | null;
    unit?: string | null;
    amount?: number | null;
    type?: string | null;
    photo?: { url: string } | null;
  } | null;
  custom_display_text?: string | null;
  /** Only in recipes. */
  eaten?: number | null;
}

export interface RecognisedMeal {
  id: string;
  meal_name: string;
  servings?: RecognisedServing[];
  unmatched_servings?: TextServing[];
}

export interface RecognisedIngredients {
  id?: string | null;
  servings?: RecognisedServing[];
  text_servings?: TextServing[];
}

/** The last message of a streamed recognition. Includes swaps if they were requested. */
export type StreamedMeal =
  | RecognisedIngredients
  | {
      recipe: RecognisedIngredients;
      swap_candidates?: { food_to_swap_id: string; food_swaps?: RecognisedServing[] }[];
    };

export interface RecognisedRecipe {
  recipe: RecognisedIngredients & {
    name?: string | null;
    number_of_servings?: number | null;
    instructions_steps?: unknown;
  };
}

/**
 * Reports that the member has replaced an ingredient of a suggestion. The ids of ingredients are ids of
 * foods.
 */
export interface SwapReport {
  original_ingredient_id: string;
  new_ingredient_id: string;
  suggestion_id: string;
  original_ingredient_parent_id?: string;
  original_ingredient_parent_name?: string;
  new_ingredient_parent_id?: string;
  new_ingredient_parent_name?: string;
}
