import type { TextServing } from '~/domain/meal/dish';
import type { Food } from '~/domain/meal/food';

type OrNull<T> = { [Field in keyof T]: T[Field] | null };

interface RecognisedFood extends Omit<Food, 'name' | 'brand_name' | 'photos'> {
  name: string | null;
  brand_name?: string | null;
  photos?: OrNull<{ id: string; url: string }>[];
}

/** A food in a photo or a text, as the service tells it. */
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
  /** In recipes only. */
  eaten?: number | null;
}

export interface RecognisedMeal {
  id: string;
  meal_name: string;
  servings?: RecognisedServing[];
  unmatched_servings?: TextServing[];
}

interface RecognisedIngredients {
  id?: string | null;
  servings?: RecognisedServing[];
  text_servings?: TextServing[];
}

/** The last word of a recognition that answers bit by bit; with swaps when they were asked for. */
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

/** One ingredient that the member put in the place of another; all ids are those of foods. */
export interface SwapReport {
  original_ingredient_id: string;
  new_ingredient_id: string;
  suggestion_id: string;
  original_ingredient_parent_id?: string;
  original_ingredient_parent_name?: string;
  new_ingredient_parent_id?: string;
  new_ingredient_parent_name?: string;
}
