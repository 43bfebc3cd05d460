import { useCallback } from 'react';
import { useSelector } from 'react-redux';

import { analyticsService } from '~/analytics/classic/analytics-service';
import type { ClassicAnalyticsEvent } from '~/analytics/classic/types';
import {
  selectActiveLevelIndex,
  selectLevelIndexById,
  selectProgramBaseAnalyticsData,
} from '~/store/slices/program';

interface TaskScreen {
  levelId: string;
  taskType?: string;
  title?: string;
  /** Which of the task's screens it is. */
  rank?: string;
  /** What a challenge asks for. */
  action?: string;
}

/** Returns what tells analytics of a task's screen; a new function whenever what all its events carry changes. */
export function useTaskEvents({ levelId, taskType, title, rank, action }: TaskScreen) {
  const user_level = 1 + (useSelector(selectActiveLevelIndex) ?? 0);
  const task_level = 1 + (useSelector(selectLevelIndexById(levelId)) ?? 0);
  const base = useSelector(selectProgramBaseAnalyticsData);
  return useCallback(
    (type: string, details?: Omit<ClassicAnalyticsEvent, 'type'>) =>
      analyticsService.track({
        type,
        user_level,
        task_level,
        task_type: taskType,
        task_title: title,
        task_screen_rank: rank,
        task_action: action,
        ...base,
        ...details,
      }),
    [user_level, task_level, taskType, title, rank, action, base],
  );
}
