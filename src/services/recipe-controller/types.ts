import type { MealScore } from '~/domain/meal/meal-score';
import type { Recipe } from '~/domain/meal/recipe';

export type RecipeScore = Omit<MealScore, 'meal'>;

/** A recipe as the recipe service sends it. */
export interface ServerRecipe extends Recipe {
  /** In lists, this is only the number. */
  score?: number | RecipeScore | null;
  /** For example "recipe_import". Missing for recipes of the catalogue. */
  origin?: string;
  meal_description?: string | null;
  chefs_note?: string | null;
  recipe_creator?: { name?: string | null; photo?: string | null };
  imported_from_url?: string | null;
  instruction_url?: string | null;
  instructions_steps?: { instruction: string }[];
  prep_time_mins?: number | null;
  cook_time_mins?: number | null;
  total_time_mins?: number | null;
  total_time?: number | null;
}

/** A recipe in a list. */
export type RecipeCard = Pick<
  ServerRecipe,
  'cook_time_mins' | 'id' | 'name' | 'photo' | 'prep_time_mins' | 'tags' | 'total_time_mins'
> & { score?: number | Pick<RecipeScore, 'score'> | null };

/** A member's own recipe: written, imported, or saved from a meal or another recipe. */
export interface CustomRecipe extends ServerRecipe {
  /** If missing, `isFavouriteRecipe` counts the recipe as a favourite, but `isFavouriteCopyOf` doesn't. */
  is_favourite?: boolean;
  /** True if it no longer counts as the recipe that it was saved from. */
  is_edited?: boolean;
  cloned_from_recipe_id?: string | number;
  cloned_from_meal_id?: string;
  cloned_from_reference_recipe_id?: string;
  /** Version of a stored recipe. The service uses it to notice changes from another phone. */
  updated_at?: string;
}
