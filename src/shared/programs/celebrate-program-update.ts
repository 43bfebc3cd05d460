import type { ProgramUpdate } from '~/services/programs/update-user-program';
import { openAppModal } from '~/shared/app-modal/AppModalProvider';
import { selectProgramLevels, selectProgramTitle } from '~/store/slices/program';

import { compareProgress } from './compare-progress';
import { showChallengeProgress } from './show-challenge-progress';

/** Shows only one celebration for each update: the one for the largest achievement. */
export function celebrateProgramUpdate(update: ProgramUpdate) {
  const { after, answer, isSkip } = update;
  const { taskBefore, taskAfter, levelAfter, isNextLevel, isNextTask, isProgress } = compareProgress(update);

  if (answer.status === 'COMPLETED') {
    const title = selectProgramTitle(after);
    if (!title) return;
    const levels = selectProgramLevels(after) ?? [];
    const program = {
      title,
      startDateTime: answer.created_at,
      endDateTime: answer.completed_at,
      numberOfLevels: levels.length,
      numberOfTasks: levels.reduce((sum, { tasks }) => sum + tasks.length, 0),
    };
    openAppModal({ type: 'PROGRAM_COMPLETE', modalContent: { program } });
  } else if (isNextLevel) {
    // If no level is in progress, the member has nothing to continue with.
    if (levelAfter) openAppModal({ type: 'PROGRAM_LEVEL_COMPLETE' });
  } else if (isNextTask || isSkip) {
    if (taskBefore) openAppModal({ type: 'PROGRAM_TASK_COMPLETE', modalContent: { task: taskBefore } });
  } else if (isProgress && taskBefore?.taskType === 'CHALLENGE') {
    showChallengeProgress({ prevActiveTask: taskBefore, activeTask: taskAfter });
  }
}
