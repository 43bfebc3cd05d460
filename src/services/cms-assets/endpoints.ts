import { datoApi } from './client';
import { parseSubtitles, type SubtitleCue } from './parse-subtitles';

export const subtitleEndpoints = datoApi.injectEndpoints({
  endpoints: (build) => ({
    /** Takes the full address of the file. */
    fetchSubtitles: build.query<SubtitleCue[], string>({
      query: (url) => ({ url, responseHandler: 'text' }),
      transformResponse: parseSubtitles,
    }),
  }),
});

export const { useFetchSubtitlesQuery } = subtitleEndpoints;
