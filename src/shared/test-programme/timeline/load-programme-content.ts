import type { TimelineContentItem } from '~/domain/test-programme/timeline-content';
import { dispatchQuery } from '~/services/base/dispatch-endpoint';
import { contentEndpoints } from '~/services/cms-content/endpoints';
import {
  setAllStoryVideoContent,
  setTimelineContent,
  type CMSTarget,
  type StoryVideoItem,
} from '~/store/slices/content';
import type { AppDispatch } from '~/store/store';

const PAGE_SIZE = 100;

const { getTimelineContents, getStoryVideoContents } = contentEndpoints.endpoints;

/** Loads pages until one isn't full. */
async function readPages<Item>(readPage: (skip: number) => Promise<Item[]>): Promise<Item[]> {
  const items: Item[] = [];
  for (;;) {
    const page = await readPage(items.length);
    items.push(...page);
    if (page.length !== PAGE_SIZE) return items;
  }
}

/**
 * Loads the tasks and lessons of the test programme. If `forceRefetch` is false, only requests pages that
 * haven't been loaded. Stores them all at once, because an incomplete list would look complete.
 */
export async function loadTimelineContent(dispatch: AppDispatch, target: CMSTarget, forceRefetch = true) {
  const items = await readPages<TimelineContentItem>((skip) => {
    const page = { target, skip, itemPerPage: PAGE_SIZE };
    return dispatchQuery(dispatch, getTimelineContents.initiate(page, { forceRefetch }));
  });
  dispatch(setTimelineContent(items));
  return items;
}

/** Loads all films. Replaces the stored ones at the end, so that none is missing in the meantime. */
export async function loadStoryVideoContent(dispatch: AppDispatch, target: CMSTarget) {
  const videos = await readPages<StoryVideoItem>((skip) => {
    const page = { target, skip, itemPerPage: PAGE_SIZE };
    return dispatchQuery(dispatch, getStoryVideoContents.initiate(page, { forceRefetch: true }));
  });
  dispatch(setAllStoryVideoContent(videos));
}
