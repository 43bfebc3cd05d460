import { recipeControllerEndpoints } from '~/services/recipe-controller/endpoints';
import type { AppThunk } from '~/store/store';

const { getByRecipeId } = recipeControllerEndpoints.endpoints;

/**
 * The recipe with all that goes into it: of a card, a screen knows no more than its name and picture at first. Raises an
 * error when the rest can’t be had.
 */
export const readWholeRecipe =
  <Known extends { id?: string; servings?: readonly unknown[] }>(recipe: Known): AppThunk<Promise<Known>> =>
  async (dispatch) => {
    if (!recipe.id || recipe.servings?.length) return recipe;
    const whole = await dispatch(getByRecipeId.initiate({ id: recipe.id }, { subscribe: false })).unwrap();
    return { ...recipe, ...whole };
  };
