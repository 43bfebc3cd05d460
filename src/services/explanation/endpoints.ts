import { plainPost } from '~/services/base/plain-request';
import type { MealScoreRecord } from '~/services/scoring/types';

import { explanationServiceApi } from './client';

interface MealExplanationRequest extends MealScoreRecord {
  id: string;
  /** The band of the score, such as "GOOD". */
  rank: string;
}

interface CreateMealExplanation {
  mealExplanationRequest: MealExplanationRequest;
  system_prompt_version?: string;
  user_prompt_version?: string;
  meal_transformer_version?: string;
}

export const explanationEndpoints = explanationServiceApi.injectEndpoints({
  endpoints: (build) => ({
    /** Explains the score of a meal that isn't logged yet. */
    createMealExplanation: build.mutation<{ explanation: string }, CreateMealExplanation>({
      query: ({ mealExplanationRequest, ...params }) => ({
        url: '/public/explain-meal',
        method: 'POST',
        params,
        body: mealExplanationRequest,
      }),
    }),
    /** Explains the score of a logged meal. */
    createMealExplanation1: build.query<{ explanation: string }, { mealId: string }>({
      query: ({ mealId }) => `/public/meal-explanation/${encodeURIComponent(mealId)}`,
    }),
    /** Returns advice for a better day. */
    improveMyDay: build.query<{ content?: string | null }, { for_username?: string }>({
      query: (params) => ({ url: '/public/improve-my-day', params }),
    }),

    // No screen uses these endpoints of the service.
    computeImproveMyDay: build.mutation(plainPost('/public/compute-improve-my-day')),
    improveMyDayExperts: build.mutation(plainPost('/public/compute-improve-my-day-experts')),
  }),
});

export const { useCreateMealExplanationMutation, useCreateMealExplanation1Query, useImproveMyDayQuery } =
  explanationEndpoints;
