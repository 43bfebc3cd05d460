import { plainPost } from '~/services/base/plain-request';
import type { MealScoreRecord } from '~/services/scoring/types';

import { explanationServiceApi } from './client';

interface MealExplanationRequest extends Omit<MealScoreRecord, 'id'> {
  id: string;
  /** The band of the score: "GOOD" and the like. */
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
    /** For a meal that is not logged yet. */
    createMealExplanation: build.mutation<{ explanation: string }, CreateMealExplanation>({
      query: ({ mealExplanationRequest, ...params }) => ({
        url: '/public/explain-meal',
        method: 'POST',
        params,
        body: mealExplanationRequest,
      }),
    }),
    /** For a logged meal. */
    createMealExplanation1: build.query<{ explanation: string }, { mealId: string }>({
      query: ({ mealId }) => `/public/meal-explanation/${encodeURIComponent(mealId)}`,
    }),
    /** What the member can do to have a good day. */
    improveMyDay: build.query<{ content?: string | null }, { for_username?: string }>({
      query: (params) => ({ url: '/public/improve-my-day', params }),
    }),

    // Offered by the service, and called by no screen.
    computeImproveMyDay: build.mutation(plainPost('/public/compute-improve-my-day')),
    improveMyDayExperts: build.mutation(plainPost('/public/compute-improve-my-day-experts')),
  }),
});

export const { useCreateMealExplanationMutation, useCreateMealExplanation1Query, useImproveMyDayQuery } =
  explanationEndpoints;
