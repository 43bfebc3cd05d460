import type { MealType } from '~/domain/meal/meal-type';
import { mealContainsKivFood } from '~/domain/set-meals/logged-set-meals';
import type { MealWithScore } from '~/services/journal/types';

import { baseApi } from './client';

const SEVEN_DAYS_S = 604_800;

export const dietAssessmentApi = baseApi.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    /** The score of the diet that the member described before their test. */
    getFFQDietScore: build.query<{ ffq_diet_score?: number | null }, void>({
      query: () => '/kiv_app/v3/ffq-diet-score',
      keepUnusedDataFor: SEVEN_DAYS_S,
    }),
    /**
     * Returns the member's meals of one type with their scores, but without the set meals of the test
     * programme.
     */
    getMeals: build.query<MealWithScore[], { type: MealType; from: string; to: string }>({
      query: ({ type, from, to }) => ({
        url: '/kiv_app/v3/meals/',
        params: { meal_type: type, from, to, with_scores: 'true' },
      }),
      transformResponse: (meals: MealWithScore[]) => meals.filter((meal) => !mealContainsKivFood(meal)),
    }),
  }),
});

export const { useGetFFQDietScoreQuery, useGetMealsQuery } = dietAssessmentApi;
