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
async function readPages<Item>(readPage: (skip: number) => Promise<Item[]>, onPage: (page: Item[]) => void) {
  for (let skip = 0; ; skip += PAGE_SIZE) {
    const page = await readPage(skip);
    onPage(page);
    if (page.length !== PAGE_SIZE) return;
  }
}

/** Brings the tasks and lessons of the test programme up to date, or only those that were never loaded. */
export const loadTimelineContent = (dispatch: AppDispatch, target: CMSTarget, forceRefetch = true) =>
  readPages(
    (skip) => {
      const page = { target, skip, itemPerPage: PAGE_SIZE };
      return dispatchQuery(dispatch, getTimelineContents.initiate(page, { forceRefetch }));
    },
    (items) => dispatch(setTimelineContent(items)),
  );
/** Replaces all films at once, so that none is missing while they load. */
export async function loadStoryVideoContent(dispatch: AppDispatch, target: CMSTarget) {
  const videos: StoryVideoItem[] = [];
  await readPages(
    (skip) => {
      const page = { target, skip, itemPerPage: PAGE_SIZE };
      return dispatchQuery(dispatch, getStoryVideoContents.initiate(page, { forceRefetch: true }));
    },
    (items) => videos.push(...items),
  );
  dispatch(setAllStoryVideoContent(videos));
}
