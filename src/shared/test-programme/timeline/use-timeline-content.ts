import { createSelector } from '@reduxjs/toolkit';
import { useEffect } from 'react';

import type { ContentBlock } from '~/domain/test-programme/content-blocks';
import type { TimelineContentItem } from '~/domain/test-programme/timeline-content';
import { getContentByEventKey, getLessonsByBlock } from '~/domain/test-programme/timeline-lists';
import { afterInteractions } from '~/platform/deferred-work';
import type { RootState } from '~/store/root-reducer';
import { TimelineContentSelectors } from '~/store/slices/content';
import { useAppDispatch, useAppSelector } from '~/store/store';

import { loadTimelineContent } from './load-programme-content';

const { selectAll } = TimelineContentSelectors;

/** Every task and lesson of the programme by its event key. */
export const selectContentByEventKey = createSelector([selectAll], getContentByEventKey);

export const useTimelineContent = (): TimelineContentItem[] => useAppSelector(selectAll);

export const useTimelineContentForKey = (key: string | undefined): TimelineContentItem | undefined =>
  useAppSelector((state) => (key === undefined ? undefined : selectContentByEventKey(state).get(key)));

/** For screens that list the content: loads what the start of the app could not. */
export function useLoadedTimelineContent(): TimelineContentItem[] {
  const dispatch = useAppDispatch();
  const target = useAppSelector((state) => state.content.targetCMS);
  const content = useTimelineContent();
  const isMissing = content.length === 0;
  useEffect(() => {
    // What was stored before stays, and the next visit tries again.
    const load = () => void loadTimelineContent(dispatch, target, false).catch(() => undefined);
    return isMissing ? load() : afterInteractions(load);
  }, [dispatch, target, isMissing]);
  return content;
}

const selectLessons = createSelector(
  [
    (state: RootState) => state.content.timelineSchedule,
    selectAll,
    (_state: RootState, unlocked?: readonly ContentBlock[]) => unlocked,
  ],
  getLessonsByBlock,
);

/** The lessons of those blocks, or of all. */
export const useTasksByBlockByDay = (unlocked?: readonly ContentBlock[]) =>
  useAppSelector((state) => selectLessons(state, unlocked));
