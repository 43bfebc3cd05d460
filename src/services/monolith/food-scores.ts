import type { MealScore } from '~/domain/meal/meal-score';
import type { PlainServing } from '~/domain/meal/serving';

import { baseApi } from './client';

const FIVE_MINUTES_S = 300;
const ONE_DAY_S = 86_400;

/** Scores that are asked for again and again while a member looks at foods and tries out amounts. */
export const foodScoreApi = baseApi.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    /** Of the servings together, as one meal. The same servings are asked for once: nothing else in the body changes. */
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
