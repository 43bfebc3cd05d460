import { withoutNulls } from '~/services/base/without-nulls';

import { userHealthAssessmentApi } from './client';
import { emptyHealthAssessment } from './empty-health-assessment';
import type { HealthAnswer, HealthAssessment } from './types';

const SEVEN_DAYS_S = 604_800;

export const userHealthAssessmentEndpoints = userHealthAssessmentApi.injectEndpoints({
  endpoints: (build) => ({
    getAssessments: build.query<HealthAssessment, void>({
      extraOptions: { mayBeNull: true },
      query: () => '/assessment/mapped/me',
      transformResponse: (answer: Partial<HealthAssessment> | null) => ({
        ...emptyHealthAssessment,
        ...withoutNulls(answer),
      }),
      keepUnusedDataFor: SEVEN_DAYS_S,
    }),
    getQuestions: build.query<HealthAnswer[], void>({
      extraOptions: { mayBeNull: true },
      query: () => '/questions/me',
      transformResponse: (answers: HealthAnswer[] | null) => answers ?? [],
      keepUnusedDataFor: SEVEN_DAYS_S,
    }),
    /** Doesn't reload the assessment: the screens on which members edit answers do that. */
    setQuestions: build.mutation<unknown, { questions: HealthAnswer[] }>({
      query: (body) => ({ url: '/questions/me/bulk-edit', method: 'POST', body }),
    }),
  }),
});

export const { useGetAssessmentsQuery, useGetQuestionsQuery, useSetQuestionsMutation } =
  userHealthAssessmentEndpoints;
