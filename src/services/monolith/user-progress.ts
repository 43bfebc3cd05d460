import { getLocalDateFromDate } from '~/utils/dates';

import { baseApi } from './client';

const PROGRESS = '/kiv_app/v3/user-progress';

/**
 * In lb and inches for members in the US, and in kg and cm elsewhere. `null` if there is no measurement, or
 * to delete one.
 */
export interface BodyMeasurements {
  weight?: number | null;
  waist_circumference?: number | null;
  hip_circumference?: number | null;
}

interface BiologyAnswers extends BodyMeasurements {
  energy: string;
  hunger: string;
  adherence: string;
  easiness?: string;
  poop_number?: string;
  poop_types: string[];
}

export const userProgressApi = baseApi.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    /** Saves the answers for one day. They replace earlier ones for the same day. */
    reflectBiology: build.mutation<unknown, { viewedAt: Date; answers: BiologyAnswers }>({
      query: ({ viewedAt, answers }) => ({
        url: `${PROGRESS}/biology_reflections/`,
        params: { date: getLocalDateFromDate(viewedAt) },
        method: 'POST',
        body: answers,
      }),
    }),
    latestBodyMeasurements: build.query<{ last_body_measurements?: BodyMeasurements | null }, void>({
      query: () => `${PROGRESS}/body_measurements/latest/`,
      keepUnusedDataFor: 0,
    }),
  }),
});

export const { useReflectBiologyMutation, useLatestBodyMeasurementsQuery } = userProgressApi;
