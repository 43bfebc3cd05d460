import { recipeControllerEndpoints } from '~/services/recipe-controller/endpoints';
import type { AppThunk } from '~/store/store';

const { getByRecipeId } = recipeControllerEndpoints.endpoints;

/**
 * Returns the recipe with its ingredients, and loads them if they are missing. Cards only know the name and
 * the picture. Rejects if loading fails.
 */
export const readWholeRecipe =
  <Known extends { id?: string; servings?: readonly unknown[] }>(recipe: Known): AppThunk<Promise<Known>> =>
  async (dispatch) => {
    if (!recipe.id || recipe.servings?.length) return recipe;
    const whole = await dispatch(getByRecipeId.initiate({ id: recipe.id }, { subscribe: false })).unwrap();
    return { ...recipe, ...whole };
  };
