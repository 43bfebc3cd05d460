import { retryFailed } from 'design-system/base/second-chance';

import { customRecipesApi } from '~/services/monolith/custom-recipes';
import type { CustomRecipe } from '~/services/recipe-controller/types';
import type { AppThunk } from '~/store/store';

const LONGEST_WAIT_MS = 10_000;

/**
 * Loads the member's recipes. Without them, a heart could create a second copy of a recipe. Rejects if this
 * takes too long, so that the member can press the heart again.
 */
export const readOwnRecipes = (): AppThunk<Promise<CustomRecipe[]>> => (dispatch, getState) => {
  const { initiate, select } = customRecipesApi.endpoints.listAllCustomRecipes;
  // If the last request has failed, sends a new one. Otherwise, the query would return its older data.
  const list = initiate(undefined, { subscribe: false, forceRefetch: select()(getState()).isError });
  return new Promise((resolve, reject) => {
    const limit = setTimeout(() => {
      // Without this, the next press would wait for the same response.
      retryFailed();
      reject(new Error('Loading the member’s recipes took too long'));
    }, LONGEST_WAIT_MS);
    dispatch(list)
      .unwrap()
      .finally(() => clearTimeout(limit))
      .then(resolve, reject);
  });
};
