import { configureStore } from '@reduxjs/toolkit';

import type { TimelineContentItem } from '~/domain/test-programme/timeline-content';

import {
  contentSlice,
  setAllStoryVideoContent,
  setTimelineContent,
  StoryVideoContentSelectors,
  TimelineContentSelectors,
} from './content';

const item = (id: string, name = id): TimelineContentItem => ({
  id,
  name,
  contentType: 'lesson',
  eventType: { key: name },
  icon: { url: 'icon.png' },
});

const video = (id: string) => ({ id, name: id, streamingUrl: 'stream', duration: 60 });

it('adds each page of timeline content, but replaces all story videos', () => {
  const store = configureStore({ reducer: { content: contentSlice.reducer } });
  store.dispatch(setTimelineContent([item('9'), item('10', 'old')]));
  store.dispatch(setTimelineContent([item('10', 'new'), item('8')]));
  const names = TimelineContentSelectors.selectAll(store.getState()).map(({ name }) => name);
  expect(names).toEqual(['9', '8', 'new']);

  store.dispatch(setAllStoryVideoContent([video('1'), video('2')]));
  store.dispatch(setAllStoryVideoContent([video('3')]));
  expect(StoryVideoContentSelectors.selectIds(store.getState())).toEqual(['3']);
});
