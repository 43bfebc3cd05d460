import { giveSecondChance } from 'design-system/base/second-chance';

import { customRecipesApi } from '~/services/monolith/custom-recipes';
import type { CustomRecipe } from '~/services/recipe-controller/types';
import type { AppThunk } from '~/store/store';

const LONGEST_WAIT_MS = 10_000;

/**
 * The member's recipes as the service has them: while they are unknown, a heart would copy what has a copy already.
 * Raises an error when they don't come, so that the heart can be pressed again.
 */
export const readOwnRecipes = (): AppThunk<Promise<CustomRecipe[]>> => (dispatch, getState) => {
  const { initiate, select } = customRecipesApi.endpoints.listAllCustomRecipes;
  // An older answer would else keep what has failed since from being read again.
  const list = initiate(undefined, { subscribe: false, forceRefetch: select()(getState()).isError });
  return new Promise((resolve, reject) => {
    const limit = setTimeout(() => {
      // The next press would else wait for the same answer.
      giveSecondChance();
      reject(new Error('The member’s recipes don’t come'));
    }, LONGEST_WAIT_MS);
    dispatch(list)
      .unwrap()
      .finally(() => clearTimeout(limit))
      .then(resolve, reject);
  });
};
