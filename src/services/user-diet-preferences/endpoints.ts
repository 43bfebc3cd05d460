import { answerOf } from '~/services/base/answer-of';
import { selectUserDietPreferences, setDiet, setIntolerances } from '~/store/slices/user-diet-preferences';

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
      async onQueryStarted(_, { dispatch, getState, queryFulfilled }) {
        const readDiet = () => selectUserDietPreferences(getState() as never).diet;
        const before = readDiet();
        const preferences = await answerOf(queryFulfilled);
        if (!preferences) return;
        // What the member has chosen since is newer than a late answer.
        if (readDiet() === before) dispatch(setDiet({ diet: preferences.diet }));
        dispatch(setIntolerances({ intolerances: preferences.intolerances }));
      },
    }),
    updatePreferences: build.mutation<unknown, { diet: string }>({
      query: ({ diet }) => ({ url: '/public/diet-preferences/me/diet', method: 'POST', body: { diet } }),
      async onQueryStarted({ diet }, { dispatch, queryFulfilled }) {
        const remember = userDietPreferencesEndpoints.util.updateQueryData(
          'getPreferences',
          undefined,
          (preferences) => {
            preferences.diet = diet;
          },
        );
        await queryFulfilled.then(
          () => dispatch(remember),
          () => undefined,
        );
      },
    }),
  }),
});

export const { useGetPreferencesQuery, useUpdatePreferencesMutation } = userDietPreferencesEndpoints;
