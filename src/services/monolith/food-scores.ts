import type { MealScore } from '~/domain/meal/meal-score';
import type { PlainServing } from '~/domain/meal/serving';

import { baseApi } from './client';

const FIVE_MINUTES_S = 300;
const ONE_DAY_S = 86_400;

/**
 * Scores that are requested repeatedly while a member looks at foods and tries out amounts, so they stay
 * cached.
 */
export const foodScoreApi = baseApi.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    /**
     * Returns the score of the servings as one meal. The rest of the body never changes, so a cached score
     * stays valid.
     */
    calculateMealScore: build.query<MealScore, readonly PlainServing[]>({
      query: (servings) => ({
        url: '/kiv_app/v3/scoring/meal/',
        method: 'POST',
        body: {
          dishes: [{ servings, serves_eaten: 1, serves: 1 }],
          start_at: '2021-09-01T12:00:00+00:00',
          start_at_tz: 'Europe/London',
        },
      }),
      keepUnusedDataFor: FIVE_MINUTES_S,
    }),
    scoreFoodById: build.query<MealScore, { food_id: string }>({
      query: (body) => ({ url: '/kiv_app/v3/scoring/food/', method: 'POST', body }),
      keepUnusedDataFor: ONE_DAY_S,
    }),
  }),
});

export const { useCalculateMealScoreQuery, useLazyCalculateMealScoreQuery, usePrefetch } = foodScoreApi;
