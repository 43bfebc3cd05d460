import { plainGet, plainPatch } from '~/services/base/plain-request';

import { insightsServiceApi } from './client';
import type { Advice, Checkin } from './types';

interface ForMember {
  forUsername?: string;
}

interface OnDay extends ForMember {
  /** Any local date in the week. */
  validOn: string;
}

interface AdvicePeriod extends ForMember {
  /** Local dates. */
  from: string;
  to: string;
  recipeEvent?: boolean;
}

export const insightsEndpoints = insightsServiceApi.injectEndpoints({
  endpoints: (build) => ({
    getCheckin: build.query<Checkin, OnDay>({
      query: ({ validOn, forUsername }) => ({
        url: '/public/app/checkin',
        params: { validOn, for_username: forUsername },
      }),
      providesTags: ['checkinV2'],
    }),
    getCheckinTargetScore: build.query<{ target_score?: number | null }, OnDay>({
      query: ({ validOn, forUsername }) => ({
        url: '/public/app/checkin/target_score',
        params: { validOn, for_username: forUsername },
      }),
      providesTags: ['checkinV2'],
    }),
    getAdvice: build.query<Advice[], AdvicePeriod>({
      query: ({ from, to, recipeEvent, forUsername }) => ({
        url: '/public/v2/advice',
        params: { from, to, recipeEvent, for_username: forUsername },
      }),
    }),
    confirmCheckin: build.mutation<
      unknown,
      { id: string; /** Ids of suggestions. */ committedActions: string[]; targetScore?: number }
    >({
      query: ({ id, targetScore, committedActions }) => ({
        url: `/public/app/checkin/${encodeURIComponent(id)}`,
        method: 'PATCH',
        params: { targetScore, committedActions },
      }),
      invalidatesTags: ['checkinV2'],
    }),
    /**
     * Reloads nothing. The member is in the middle of a check-in, and a new one would replace their answers.
     */
    updateCheckinSuggestionCompletedStatus: build.mutation<unknown, { id: string; completed: boolean }>({
      query: ({ id, completed }) => ({
        url: `/public/app/action/${encodeURIComponent(id)}`,
        method: 'PATCH',
        params: { completed },
      }),
    }),

    // No screen uses these endpoints of the service.
    getTargetsV2: build.query(plainGet('/public/v2/targets')),
    getActions: build.query(plainGet('/public/app/actions')),
    updateCommitmentForActions: build.mutation(plainPatch('/public/app/actions')),
    updateAction: build.mutation(plainPatch('/public/app/actions/{id}')),
  }),
});

export const {
  useGetCheckinQuery,
  useGetCheckinTargetScoreQuery,
  useGetAdviceQuery,
  useConfirmCheckinMutation,
  useUpdateCheckinSuggestionCompletedStatusMutation,
} = insightsEndpoints;
