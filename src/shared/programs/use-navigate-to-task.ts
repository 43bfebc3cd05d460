import { selectTaskById } from '~/store/slices/program';
import { useAppNavigation } from '~/utils/navigation';

import { useOpenShownProgram, useProgramSelector } from './shown-program';

interface TaskPlace {
  levelId: string;
  taskId: string;
}

/** Returns a function that opens the right screen for the task and its status. */
export function useNavigateToTask({ levelId, taskId }: TaskPlace) {
  const navigation = useAppNavigation();
  const task = useProgramSelector(selectTaskById(levelId, taskId));
  const openProgram = useOpenShownProgram();
  return () => {
    if (!task) return;
    openProgram();
    const { taskType, status } = task;
    if (taskType === 'RESULT') navigation.navigate('Profile');
    else if (taskType === 'CHALLENGE' && status !== 'NOT_STARTED')
      navigation.navigate('ProgramChallengeProgress', { levelId, taskId });
    else if (taskType === 'REFLECT' && status === 'COMPLETED')
      navigation.navigate('ProgramReflectionCompleted');
    else navigation.navigate('ProgramTaskIntro', { levelId, taskId });
  };
}
