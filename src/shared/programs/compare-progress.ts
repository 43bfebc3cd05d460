import type { ProgramTask } from '~/domain/programs/program-levels';
import type { ProgramUpdate } from '~/services/programs/update-user-program';
import { selectActiveLevel, selectActiveTask } from '~/store/slices/program';

export const progressOf = (task: ProgramTask | undefined) =>
  task?.taskType === 'CHALLENGE' ? task.progress : undefined;

/**
 * Returns the member's level and task before and after an update of their programme, and which of them have
 * changed.
 */
export function compareProgress({ before, after }: ProgramUpdate) {
  const [taskBefore, taskAfter] = [selectActiveTask(before), selectActiveTask(after)];
  const [levelBefore, levelAfter] = [selectActiveLevel(before), selectActiveLevel(after)];
  return {
    taskBefore,
    taskAfter,
    levelBefore,
    levelAfter,
    isNextLevel: levelBefore?.levelId !== levelAfter?.levelId,
    isNextTask: taskBefore?.taskId !== taskAfter?.taskId,
    isProgress: progressOf(taskBefore)?.current !== progressOf(taskAfter)?.current,
  };
}
