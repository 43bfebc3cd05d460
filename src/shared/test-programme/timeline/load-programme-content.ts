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

/** Reads on until a page is not full. */
async function readPages<Item>(readPage: (skip: number) => Promise<Item[]>): Promise<Item[]> {
  const items: Item[] = [];
  for (;;) {
    const page = await readPage(items.length);
    items.push(...page);
    if (page.length !== PAGE_SIZE) return items;
  }
}

/**
 * Brings the tasks and lessons of the test programme up to date, or only those that were never loaded. They are stored at
 * once: a part would pass for the whole.
 */
export async function loadTimelineContent(dispatch: AppDispatch, target: CMSTarget, forceRefetch = true) {
  const items = await readPages<TimelineContentItem>((skip) => {
    const page = { target, skip, itemPerPage: PAGE_SIZE };
    return dispatchQuery(dispatch, getTimelineContents.initiate(page, { forceRefetch }));
  });
  dispatch(setTimelineContent(items));
  return items;
}

/** Replaces all films at once, so that none is missing while they load. */
export async function loadStoryVideoContent(dispatch: AppDispatch, target: CMSTarget) {
  const videos = await readPages<StoryVideoItem>((skip) => {
    const page = { target, skip, itemPerPage: PAGE_SIZE };
    return dispatchQuery(dispatch, getStoryVideoContents.initiate(page, { forceRefetch: true }));
  });
  dispatch(setAllStoryVideoContent(videos));
}
