import type { TimelineContentItem } from '~/domain/test-programme/timeline-content';
import { datoApi } from '~/services/cms-assets/client';
import { CMSTarget, type StoryVideoItem } from '~/store/slices/content';

import { askCMS } from './ask-cms';
import { INSIGHTS_AND_ADVICE_QUERY, STORY_VIDEO_CONTENT_QUERY, TIMELINE_CONTENT_QUERY } from './queries';

interface ContentRequest {
  /** As the content slice names it: answers of another source are never taken for those of this one. */
  target: CMSTarget;
}

interface ContentPage extends ContentRequest {
  skip: number;
  itemPerPage: number;
}

interface StoryVideoRecord {
  id: string;
  name: string;
  subtitles?: { url: string } | null;
  video: { video: { duration: number; streamingUrl: string } };
}

export interface ActionPoints {
  title: string;
  actions: string[];
}

const toStoryVideoItem = ({ id, name, subtitles, video: { video } }: StoryVideoRecord): StoryVideoItem => ({
  id,
  name,
  subtitlesUrl: subtitles?.url,
  streamingUrl: video.streamingUrl,
  duration: video.duration,
});

export const contentEndpoints = datoApi.injectEndpoints({
  endpoints: (build) => ({
    getTimelineContents: build.query<TimelineContentItem[], ContentPage>({
      async queryFn({ target, skip, itemPerPage }, _api, _options, baseQuery) {
        if (target === CMSTarget.Mock) {
          const { readMockPage } = await import('./mock-timeline');
          return { data: readMockPage(skip) };
        }
        const { data, error } = await baseQuery(
          askCMS(target, TIMELINE_CONTENT_QUERY, { skip, itemPerPage }),
        );
        if (error) return { error };
        return {
          data: (data as { data: { allTimelineContents: TimelineContentItem[] } }).data.allTimelineContents,
        };
      },
      keepUnusedDataFor: Infinity,
    }),
    getStoryVideoContents: build.query<StoryVideoItem[], ContentPage>({
      query: ({ target, ...page }) => askCMS(target, STORY_VIDEO_CONTENT_QUERY, { ...page }),
      transformResponse: ({ data }: { data: { allStoryVideoContents: StoryVideoRecord[] } }) =>
        data.allStoryVideoContents.map(toStoryVideoItem),
      keepUnusedDataFor: Infinity,
    }),
    /** Null where the content system has none. */
    getActionPoints: build.query<ActionPoints | null, ContentRequest & { id: string }>({
      query: ({ target, id }) => askCMS(target, INSIGHTS_AND_ADVICE_QUERY, { id }),
      transformResponse: ({ data }: { data: { insightsAndAdvice: ActionPoints | null } }) =>
        data.insightsAndAdvice,
      keepUnusedDataFor: Infinity,
    }),
  }),
});

export const { useGetActionPointsQuery } = contentEndpoints;
