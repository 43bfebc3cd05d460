import { createSelector } from '@reduxjs/toolkit';

import type { ContentBlock } from '~/domain/test-programme/content-blocks';
import type { TimelineContentItem } from '~/domain/test-programme/timeline-content';
import { getContentByEventKey, getLessonsByBlock } from '~/domain/test-programme/timeline-lists';
import { whenIdle } from '~/platform/idle/when-idle';
import { useNewestAnswer } from '~/services/base/use-newest-answer';
import type { Query } from '~/shared/lists/Loaded';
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

/**
 * Returns the tasks and lessons of the programme. Loads them if this failed when the app started. Until then,
 * returns the stored ones, if there are any.
 */
export function useLoadedTimelineContent(): Query<TimelineContentItem[]> {
  const dispatch = useAppDispatch();
  const content = useTimelineContent();
  const isKnown = content.length > 0;
  const loading = useNewestAnswer(
    useAppSelector((state) => state.content.targetCMS),
    async (target) => {
      if (isKnown) await new Promise<void>((resolve) => void whenIdle(resolve));
      await loadTimelineContent(dispatch, target, false);
      return true;
    },
  );
  return { ...loading, currentData: isKnown ? content : undefined };
}

const selectLessons = createSelector(
  [
    (state: RootState) => state.content.timelineSchedule,
    selectAll,
    (_state: RootState, unlocked?: readonly ContentBlock[]) => unlocked,
  ],
  getLessonsByBlock,
);

/** Returns the lessons of the unlocked blocks. Without `unlocked`, returns all lessons. */
export const useTasksByBlockByDay = (unlocked?: readonly ContentBlock[]) =>
  useAppSelector((state) => selectLessons(state, unlocked));
