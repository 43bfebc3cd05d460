import { baseApi } from './client';

const SEVEN_DAYS_S = 604_800;

const dietAssessmentApi = baseApi.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    /** The score of the diet that the member described before their test. */
    getFFQDietScore: build.query<{ ffq_diet_score?: number | null }, void>({
      query: () => '/kiv_app/v3/ffq-diet-score',
      keepUnusedDataFor: SEVEN_DAYS_S,
    }),
  }),
});

export const { useGetFFQDietScoreQuery } = dietAssessmentApi;
