import type { SupportedCountry } from '~/domain/test-programme/study';

import { baseApi } from './client';

export interface NewTestUser {
  country: SupportedCountry;
  /** Whether they wear a sensor. */
  is_study: boolean;
  /** From 1 on; without it no test day has been chosen. */
  study_day?: number;
  /** Without it the service thinks of one. */
  password?: string;
}

export const testUsersApi = baseApi.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    createTestUser: build.mutation<{ username: string; password: string }, NewTestUser>({
      query: (body) => ({ url: '/internal/test_users/', method: 'POST', body }),
    }),
    /** Of the member who is signed in. */
    startInsightsPhase: build.mutation<unknown, { date: string }>({
      query: (body) => ({ url: '/internal/test_users/start-insights-phase/', method: 'POST', body }),
    }),
  }),
});

export const { useCreateTestUserMutation, useStartInsightsPhaseMutation } = testUsersApi;
