import { createSelector } from '@reduxjs/toolkit';

import { StoryVideoContentSelectors, type StoryVideoItem } from '~/store/slices/content';
import { useAppSelector } from '~/store/store';

const { selectAll } = StoryVideoContentSelectors;

/** `streamingUrl` of a film that the content system doesn't have. */
export const NOT_FOUND = 'not-found';

const notFoundVideo: StoryVideoItem = { id: '', name: '', streamingUrl: NOT_FOUND, duration: -1 };

/** If several films have the same name, uses the one with the lowest id. */
const selectByName = createSelector(
  [selectAll],
  (videos) => new Map(videos.map((video) => [video.name, video])),
);

export const useStoryVideoContent = (): StoryVideoItem[] => useAppSelector(selectAll);

export const useStoryVideoContentForKey = (name: string): StoryVideoItem =>
  useAppSelector((state) => selectByName(state).get(name) ?? notFoundVideo);
