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
  /** Identifies the screen within the task: a name such as "overview", or the page number in a lesson. */
  rank?: string;
  /** The `challengeType` of a challenge. */
  action?: string;
}

/**
 * Returns a function that tracks an event of a task's screen. The function changes when the values that all
 * its events share change.
 */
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
