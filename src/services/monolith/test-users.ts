import type { SupportedCountry } from '~/domain/test-programme/study';

import { baseApi } from './client';

export interface NewTestUser {
  country: SupportedCountry;
  /** Whether the test user wears a sensor. */
  is_study: boolean;
  /** Day of the test, from 1. If missing, the test user hasn't chosen a test day. */
  study_day?: number;
  /** If missing, the service generates one. */
  password?: string;
}

export const testUsersApi = baseApi.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    createTestUser: build.mutation<{ username: string; password: string }, NewTestUser>({
      query: (body) => ({ url: '/internal/test_users/', method: 'POST', body }),
    }),
    /** Sets the day on which the signed-in member gets their results. */
    startInsightsPhase: build.mutation<unknown, { date: string }>({
      query: (body) => ({ url: '/internal/test_users/start-insights-phase/', method: 'POST', body }),
    }),
  }),
});

export const { useCreateTestUserMutation, useStartInsightsPhaseMutation } = testUsersApi;
