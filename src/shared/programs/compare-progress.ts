import type { ProgramTask } from '~/domain/programs/program-levels';
import type { ProgramUpdate } from '~/services/programs/update-user-program';
import { selectActiveLevel, selectActiveTask } from '~/store/slices/program';

export const progressOf = (task: ProgramTask | undefined) =>
  task?.taskType === 'CHALLENGE' ? task.progress : undefined;

/** Where the member was before a change of their programme, and where they are now. */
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
