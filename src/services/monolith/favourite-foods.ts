import type { Food } from '~/domain/meal/food';
import { updateProgramChallenge } from '~/services/programs/update-user-program';

import { baseApi, HEART_TIMEOUT_MS } from './client';

const AT = '/kiv_app/v3/foods/favourites/';

/** The responses aren't kept in the cache, because the store has its own list of favourite foods. */
export const favouritesApi = baseApi.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    getFavouriteFoods: build.query<{ results?: Food[] }, { limit: number; offset: number }>({
      query: (params) => ({ url: AT, params }),
      keepUnusedDataFor: 0,
    }),
    setFavouriteFoodById: build.mutation<unknown, string>({
      query: (id) => ({ url: AT, method: 'POST', body: { foods: [id] }, timeout: HEART_TIMEOUT_MS }),
      async onQueryStarted(itemId, { dispatch, queryFulfilled }) {
        const isSaved = await queryFulfilled.then(
          () => true,
          () => false,
        );
        if (isSaved) {
          void dispatch(updateProgramChallenge({ itemId, actionType: 'SAVE', actionEntity: 'FOOD' }));
        }
      },
    }),
    deleteFavouriteFoodById: build.mutation<unknown, string>({
      query: (id) => ({
        url: `${AT}delete/`,
        method: 'POST',
        body: { foods: [id] },
        timeout: HEART_TIMEOUT_MS,
      }),
    }),
  }),
});
