import { dataOrUndefined } from '~/services/base/data-or-undefined';
import { selectUserDietPreferences, setDiet, setIntolerances } from '~/store/slices/user-diet-preferences';

import { userDietPreferencesApi } from './client';

interface DietPreferences {
  /** For example "vegan". "mixed" means no restriction. */
  diet: string;
  intolerances: string[];
}

export const userDietPreferencesEndpoints = userDietPreferencesApi.injectEndpoints({
  endpoints: (build) => ({
    getPreferences: build.query<DietPreferences, void>({
      query: () => '/public/diet-preferences/me',
      async onQueryStarted(_, { dispatch, getState, queryFulfilled }) {
        const readStored = () => selectUserDietPreferences(getState() as never);
        const before = readStored();
        const preferences = await dataOrUndefined(queryFulfilled);
        if (!preferences) return;
        dispatch(setIntolerances({ intolerances: preferences.intolerances }));
        const { diet, isDietUnsent } = readStored();
        if (diet && isDietUnsent) {
          const { updatePreferences } = userDietPreferencesEndpoints.endpoints;
          await dispatch(updatePreferences.initiate({ diet }, { track: false }));
          // If the member has chosen another diet since the request, that one is newer than this response.
        } else if (diet === before.diet) dispatch(setDiet({ diet: preferences.diet }));
      },
    }),
    updatePreferences: build.mutation<unknown, { diet: string }>({
      query: ({ diet }) => ({ url: '/public/diet-preferences/me/diet', method: 'POST', body: { diet } }),
      async onQueryStarted({ diet }, { dispatch, getState, queryFulfilled }) {
        const remember = () => {
          dispatch(
            userDietPreferencesEndpoints.util.updateQueryData('getPreferences', undefined, (preferences) => {
              preferences.diet = diet;
            }),
          );
          if (selectUserDietPreferences(getState() as never).diet === diet) dispatch(setDiet({ diet }));
        };
        await queryFulfilled.then(remember, () => undefined);
      },
    }),
  }),
});

export const { useGetPreferencesQuery, useUpdatePreferencesMutation } = userDietPreferencesEndpoints;
