import type { BaseQueryFn, FetchArgs, FetchBaseQueryError, FetchBaseQueryMeta } from '@reduxjs/toolkit/query';

import type { TimelineContentItem } from '~/domain/test-programme/timeline-content';
import { datoApi } from '~/services/cms-assets/client';
import { CMSTarget, type StoryVideoItem } from '~/store/slices/content';

import { askCMS } from './ask-cms';
import { INSIGHTS_AND_ADVICE_QUERY, STORY_VIDEO_CONTENT_QUERY, TIMELINE_CONTENT_QUERY } from './queries';

interface ContentRequest {
  /**
   * The source of the content. As part of the argument, it keeps the cached responses of different sources
   * apart.
   */
  target: CMSTarget;
}

interface ContentPage extends ContentRequest {
  skip: number;
  itemPerPage: number;
}

export interface StoryVideoRecord {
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

const NOT_MOCKED: FetchBaseQueryError = { status: 'CUSTOM_ERROR', error: 'The mock content has none' };

/** Creates a query that fails for the mock content, because only the content system has the data. */
const askContent =
  <Content, Answer>(query: string, read: (content: Content) => Answer) =>
  async (
    { target, ...variables }: ContentRequest,
    _api: unknown,
    _options: unknown,
    baseQuery: (
      request: FetchArgs,
    ) => ReturnType<BaseQueryFn<FetchArgs, unknown, FetchBaseQueryError, object, FetchBaseQueryMeta>>,
  ) => {
    if (target === CMSTarget.Mock) return { error: NOT_MOCKED };
    const { data, error } = await baseQuery(askCMS(target, query, variables));
    return error ? { error } : { data: read((data as { data: Content }).data) };
  };

const askTimeline = askContent(
  TIMELINE_CONTENT_QUERY,
  (content: { allTimelineContents: TimelineContentItem[] }) => content.allTimelineContents,
);

export const contentEndpoints = datoApi.injectEndpoints({
  endpoints: (build) => ({
    getTimelineContents: build.query<TimelineContentItem[], ContentPage>({
      async queryFn(page, ...tools) {
        if (page.target !== CMSTarget.Mock) return askTimeline(page, ...tools);
        const { readMockPage } = await import('./mock-timeline');
        return { data: readMockPage(page.skip) };
      },
      keepUnusedDataFor: Infinity,
    }),
    getStoryVideoContents: build.query<StoryVideoItem[], ContentPage>({
      queryFn: askContent(
        STORY_VIDEO_CONTENT_QUERY,
        (content: { allStoryVideoContents: StoryVideoRecord[] }) =>
          content.allStoryVideoContents.map(toStoryVideoItem),
      ),
      keepUnusedDataFor: Infinity,
    }),
    /** Returns `null` if the content system has none. */
    getActionPoints: build.query<ActionPoints | null, ContentRequest & { id: string }>({
      queryFn: askContent(
        INSIGHTS_AND_ADVICE_QUERY,
        (content: { insightsAndAdvice: ActionPoints | null }) => content.insightsAndAdvice,
      ),
      keepUnusedDataFor: Infinity,
    }),
  }),
});

export const { useGetActionPointsQuery } = contentEndpoints;
