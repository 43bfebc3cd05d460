import { plainDelete, plainGet, plainPost, plainPut } from '~/services/base/plain-request';

import { reflectionsApi } from './client';

/** The change of one measure over a level of a programme. */
export interface PlaybackMeasure {
  type: string;
  delta: number | null;
  /** The direction that counts as an improvement. */
  target_direction: 'INCREASE' | 'DECREASE';
  start_value: number | null;
  end_value: number | null;
}

interface PlaybackRequest {
  /** ISO date-times. */
  fromDatetime: string;
  toDatetime: string;
  forUsername?: string;
}

export const reflectionsEndpoints = reflectionsApi.injectEndpoints({
  endpoints: (build) => ({
    getProgramsLevelPlayback: build.query<{ playback_data: PlaybackMeasure[] }, PlaybackRequest>({
      query: ({ fromDatetime, toDatetime, forUsername }) => ({
        url: '/public/v1/playback/programs/level',
        params: { for_username: forUsername, from_datetime: fromDatetime, to_datetime: toDatetime },
      }),
    }),

    // No screen uses these endpoints of the service.
    getProgramsLevelPlayback1: build.query(plainGet('/private/v1/playback/programs/level')),
    setProgramsLevelPlayback: build.mutation(plainPut('/private/v1/playback/programs/level')),
    setProgramsLevelPlayback1: build.mutation(plainPost('/private/v1/playback/programs/level')),
    clearProgramsLevelPlayback: build.mutation(plainDelete('/private/v1/playback/programs/level')),
    info: build.query(plainGet('/rapide/info')),
  }),
});

export const { useGetProgramsLevelPlaybackQuery } = reflectionsEndpoints;
