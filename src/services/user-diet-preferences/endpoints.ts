import { setDiet, setIntolerances } from '~/store/slices/user-diet-preferences';

import { userDietPreferencesApi } from './client';

interface DietPreferences {
  /** As in "vegan"; "mixed" is no restriction. */
  diet: string;
  intolerances: string[];
}

export const userDietPreferencesEndpoints = userDietPreferencesApi.injectEndpoints({
  endpoints: (build) => ({
    getPreferences: build.query<DietPreferences, void>({
      query: () => '/public/diet-preferences/me',
      async onQueryStarted(_, { dispatch, queryFulfilled }) {
        const preferences = await queryFulfilled.then(
          ({ data }) => data,
          () => undefined,
        );
        if (!preferences) return;
        dispatch(setDiet({ diet: preferences.diet }));
        dispatch(setIntolerances({ intolerances: preferences.intolerances }));
      },
    }),
    updatePreferences: build.mutation<unknown, { diet: string }>({
      query: ({ diet }) => ({ url: '/public/diet-preferences/me/diet', method: 'POST', body: { diet } }),
    }),
  }),
});

export const { useGetPreferencesQuery, useUpdatePreferencesMutation } = userDietPreferencesEndpoints;
