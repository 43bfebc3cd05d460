import { analyticsService } from '~/analytics/classic/analytics-service';
import type { ClassicAnalyticsEvent } from '~/analytics/classic/types';
import type { ProgramUpdate } from '~/services/programs/update-user-program';
import {
  selectActiveLevelIndex,
  selectProgramBaseAnalyticsData,
  selectProgramLevels,
} from '~/store/slices/program';

import { compareProgress, progressOf } from './compare-progress';

/** Reports to analytics which tasks and levels an update has started, continued or completed. */
export function updateUserProgramAnalytics(update: ProgramUpdate) {
  const { before, after, isSkip } = update;
  const { taskBefore, taskAfter, levelBefore, levelAfter, isNextLevel, isNextTask, isProgress } =
    compareProgress(update);
  const base = selectProgramBaseAnalyticsData(after);
  const track = (event: ClassicAnalyticsEvent) => analyticsService.track({ ...event, ...base });

  const level = 1 + (selectActiveLevelIndex(before) ?? 0);
  const numberOfLevels = selectProgramLevels(before)?.length ?? 1;
  const goal = progressOf(taskBefore)?.target ?? 1;
  const trackProgression = (completion: number) =>
    track({
      type: 'program_task_progression',
      user_level: level,
      task_level: level,
      task_title: taskBefore?.taskAnalyticsName,
      task_action: taskBefore?.taskType === 'CHALLENGE' ? taskBefore.challengeType : undefined,
      task_completion: completion,
      task_goal: goal,
      task_progression: roundShare(completion / goal),
    });

  if (isNextTask) {
    track({
      type: 'program_task_completed',
      task_level: level,
      task_type: taskBefore?.taskType,
      task_title: taskBefore?.taskAnalyticsName,
      skipped: isSkip,
    });
    if (taskAfter?.taskType === 'CHALLENGE') {
      track({
        type: 'program_task_started',
        task_level: level,
        task_type: taskAfter.taskType,
        task_title: taskAfter.taskAnalyticsName,
      });
    }
    if (taskBefore?.taskType === 'CHALLENGE') trackProgression(goal);
  } else if (isProgress) {
    trackProgression(progressOf(taskAfter)?.current ?? 0);
  }

  if (!isNextLevel) return;
  track({
    type: 'program_level_completed',
    program_level: level,
    program_level_name: levelBefore?.name ?? '',
    total_program_levels: levelBefore?.tasks.length ?? 0,
    user_program_completion: level / numberOfLevels,
  });
  if (level < numberOfLevels) {
    track({
      type: 'program_level_started',
      program_level: level + 1,
      program_level_name: levelAfter?.name ?? '',
      total_program_levels: levelAfter?.tasks.length ?? 0,
      user_program_completion: (level + 1) / numberOfLevels,
    });
  }
}

/** Rounds to two decimal places. */
export const roundShare = (share: number) => Math.round(share * 100) / 100;
