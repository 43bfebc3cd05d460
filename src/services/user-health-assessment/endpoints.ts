import { userHealthAssessmentApi } from './client';
import type { HealthAnswer, HealthAssessment } from './types';

const SEVEN_DAYS_S = 604_800;

export const userHealthAssessmentEndpoints = userHealthAssessmentApi.injectEndpoints({
  endpoints: (build) => ({
    getAssessments: build.query<HealthAssessment, void>({
      query: () => '/assessment/mapped/me',
      keepUnusedDataFor: SEVEN_DAYS_S,
    }),
    getQuestions: build.query<HealthAnswer[], void>({
      query: () => '/questions/me',
      keepUnusedDataFor: SEVEN_DAYS_S,
    }),
    /** The screens that edit answers ask for the assessment again themselves. */
    setQuestions: build.mutation<unknown, { questions: HealthAnswer[] }>({
      query: (body) => ({ url: '/questions/me/bulk-edit', method: 'POST', body }),
    }),
  }),
});

export const { useGetAssessmentsQuery, useGetQuestionsQuery, useSetQuestionsMutation } =
  userHealthAssessmentEndpoints;
