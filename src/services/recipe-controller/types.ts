import type { MealScore } from '~/domain/meal/meal-score';
import type { Recipe } from '~/domain/meal/recipe';

export type RecipeScore = MealScore;

/** A recipe as the recipe service sends it. */
export interface ServerRecipe extends Recipe {
  /** Lists have the number alone. */
  score?: number | RecipeScore | null;
  /** As in "recipe_import"; none for recipes of the catalogue. */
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

/** A member's own recipe: written, imported, or saved from a meal or another recipe. */
export interface CustomRecipe extends ServerRecipe {
  /** A missing one counts as yes. */
  is_favourite?: boolean;
  /** Then it no longer stands for what it was saved from. */
  is_edited?: boolean;
  cloned_from_recipe_id?: string | number;
  cloned_from_meal_id?: string;
  cloned_from_reference_recipe_id?: string;
  /** The version of one that is stored. */
  updated_at?: string;
}
