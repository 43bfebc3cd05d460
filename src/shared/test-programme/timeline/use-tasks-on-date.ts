import { useMemo } from 'react';

import type { LoggedMeal } from '~/domain/set-meals/logged-set-meals';
import { getOverdueTaskKeys } from '~/domain/test-programme/overdue-tasks';
import { getTaskKeysOnDate } from '~/domain/test-programme/tasks-of-day';
import type { TimelineContentItem, TodoData } from '~/domain/test-programme/timeline-content';
import { getContentByEventKey, toTodoData } from '~/domain/test-programme/timeline-lists';

import { useMemberProgramme } from '../member-programme';

/** What the member did in the programme on that day, and what that day still asks of them. */
export function useTasksOnDate(date: Date, content: readonly TimelineContentItem[]) {
  const programme = useMemberProgramme();
  return useMemo(() => {
    const contentByKey = getContentByEventKey(content);
    const { complete, incomplete } = getTaskKeysOnDate(programme, date);
    return {
      completedTasks: toTodoData(complete, contentByKey),
      incompleteTasks: toTodoData(incomplete, contentByKey),
    };
  }, [programme, date, content]);
}

/** Whether a task is late is judged anew each time that the list is drawn. */
export function useCalculateOverdueTasks(
  date: Date,
  content: readonly TimelineContentItem[],
  todaysMeals: readonly LoggedMeal[],
): TodoData[] {
  const keys = getOverdueTaskKeys(useMemberProgramme(), date, todaysMeals);
  return toTodoData(keys, getContentByEventKey(content));
}
