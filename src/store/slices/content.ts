import {
  createEntityAdapter,
  createSlice,
  original,
  type EntityState,
  type PayloadAction,
} from '@reduxjs/toolkit';

import type { TimelineSchedule } from '~/domain/test-programme/timeline';
import type { TimelineContentItem } from '~/domain/test-programme/timeline-content';

/**
 * Source of editorial content: the production or staging environment of the content system, or fixed pages in
 * the app.
 */
export const CMSTarget = { Prod: 'Prod', Stage: 'Stage', Mock: 'Mock' } as const;
export type CMSTarget = (typeof CMSTarget)[keyof typeof CMSTarget];

export interface StoryVideoItem {
  id: string;
  /** For example, "tasso_package_1_of_3". */
  name: string;
  subtitlesUrl?: string;
  streamingUrl: string;
  duration: number;
}

export interface ContentState {
  timelineItems: EntityState<TimelineContentItem, string>;
  targetCMS: CMSTarget;
  storyVideoItems: EntityState<StoryVideoItem, string>;
  /** Missing while the member has no study. */
  timelineSchedule?: TimelineSchedule;
}

const newestIdFirst = (a: { id: string }, b: { id: string }) => b.id.localeCompare(a.id);

export const timelineContentAdaptor = createEntityAdapter<TimelineContentItem>({
  sortComparer: newestIdFirst,
});
export const storyVideoContentAdaptor = createEntityAdapter<StoryVideoItem>({ sortComparer: newestIdFirst });

const initialState: ContentState = {
  timelineItems: timelineContentAdaptor.getInitialState(),
  targetCMS: CMSTarget.Prod,
  storyVideoItems: storyVideoContentAdaptor.getInitialState(),
};

export const contentSlice = createSlice({
  name: 'content',
  initialState,
  reducers: {
    /** Adds or replaces these items. All others stay. */
    setTimelineContent(state, { payload }: PayloadAction<TimelineContentItem[]>) {
      const known = original(state.timelineItems)?.entities;
      // Without this, all components that show these items would re-render.
      if (payload.every((item) => known?.[item.id] === item)) return;
      timelineContentAdaptor.setMany(state.timelineItems, payload);
    },
    setAllStoryVideoContent(state, { payload }: PayloadAction<StoryVideoItem[]>) {
      storyVideoContentAdaptor.setAll(state.storyVideoItems, payload);
    },
    setTargetCMS(state, { payload }: PayloadAction<CMSTarget>) {
      state.targetCMS = payload;
    },
    setTimelineSchedule(state, { payload }: PayloadAction<TimelineSchedule | undefined>) {
      state.timelineSchedule = payload;
    },
  },
});

export const { setTimelineContent, setAllStoryVideoContent, setTargetCMS, setTimelineSchedule } =
  contentSlice.actions;

export const TimelineContentSelectors = timelineContentAdaptor.getSelectors(
  (state: { content: ContentState }) => state.content.timelineItems,
);
export const StoryVideoContentSelectors = storyVideoContentAdaptor.getSelectors(
  (state: { content: ContentState }) => state.content.storyVideoItems,
);
