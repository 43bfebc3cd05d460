import { LONGEST_REQUEST_MS } from '~/services/base/fetch-base-query';
import { plainDelete, plainPatch } from '~/services/base/plain-request';

import { wearablesServiceApi } from './client';
import { transformGetWearableDataResponse, type ServerWearableRecord, type WearableItem } from './transforms';

interface ForMember {
  forUsername?: string;
}

/** A day of steps and sleep from the phone's health store. */
export interface SaveWearableDataRequest {
  user_time_zone: string;
  /** A local date. */
  calendar_date: string;
  os_platform: 'android';
  activity_data: { steps: number; provider_platform: string }[];
  /** The records as the health store gave them. */
  raw_sdk_activity_data: unknown[];
  sleep_data?: {
    bedtime_start: string;
    bedtime_stop: string;
    /** In seconds, like the four fields below. */
    duration: number;
    awake: number;
    deep: number;
    light: number;
    rem: number;
    provider_platform: string;
  };
  raw_sdk_sleep_data?: unknown[];
}

export const wearablesEndpoints = wearablesServiceApi.injectEndpoints({
  endpoints: (build) => ({
    getWearableData: build.query<
      WearableItem[],
      ForMember & { calendarDate: string },
      ServerWearableRecord[]
    >({
      query: ({ calendarDate, forUsername }) => ({
        url: '/public/v1/wearable/day',
        params: { calendar_date: calendarDate, for_username: forUsername },
      }),
      transformResponse: transformGetWearableDataResponse,
      providesTags: ['wearable-day'],
    }),
    saveWearableData: build.mutation<
      unknown,
      ForMember & { saveWearableDataRequest: SaveWearableDataRequest; forceRefresh?: boolean }
    >({
      query: ({ saveWearableDataRequest, forceRefresh, forUsername }) => ({
        url: '/public/v1/wearable/day',
        method: 'POST',
        params: { for_username: forUsername, force_refresh: forceRefresh },
        body: saveWearableDataRequest,
        timeout: LONGEST_REQUEST_MS,
      }),
      invalidatesTags: ['wearable-day'],
    }),
    /** Returns a local date, or `null` if there is no record. */
    getLatestWearableRecordDate: build.query<string | null, ForMember | void>({
      extraOptions: { mayBeNull: true },
      query: (argument) => ({
        url: '/public/v1/wearable/latest_record_date',
        params: { for_username: argument?.forUsername },
      }),
    }),

    // No screen uses these endpoints of the service.
    regenerateSleepData: build.mutation(
      plainPatch('/private/v1/developer-tools/regenerate-sleep/{username}/{calendarDate}'),
    ),
    regenerateActivityData: build.mutation(
      plainPatch('/private/v1/developer-tools/regenerate-activity/{username}/{calendarDate}'),
    ),
    regenerateAllUserData: build.mutation(
      plainPatch('/private/v1/developer-tools/regenerate-all/{username}'),
    ),
    deleteAllWearableData: build.mutation(plainDelete('/private/v1/developer-tools/purge/all/{username}')),
  }),
});

export const { useGetWearableDataQuery, useSaveWearableDataMutation, useGetLatestWearableRecordDateQuery } =
  wearablesEndpoints;
