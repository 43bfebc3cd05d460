import type { ProgramChallengeTask } from '~/domain/programs/program-levels';
import { showAlert } from '~/platform/dialogs';
import { openAppModal } from '~/shared/app-modal/AppModalProvider';
import { showChallengeProgress } from '~/shared/programs/show-challenge-progress';
import { setHasSeenProgramLessonInstructions } from '~/store/slices/onboarding';
import { selectActiveTask, selectProgramLevels, selectProgramTitle } from '~/store/slices/program';
import { useAppDispatch, useAppSelector } from '~/store/store';

import { DrawerExpandableRow } from '../DrawerExpandableRow';
import { DrawerRow } from '../DrawerRow';
import { NavigateToScreenDrawerRow } from '../NavigateToScreenDrawerRow';

const WEEKLY_REFLECTION = 'J0k6ECRJRc6vn-VJ7ML32Q';

const sampleTask: ProgramChallengeTask = {
  userTaskId: 'sample',
  taskId: 'sample',
  status: 'IN_PROGRESS',
  taskType: 'CHALLENGE',
  challengeType: 'LOG',
  progress: { current: 1, target: 5 },
};

export function ProgramFlows() {
  const dispatch = useAppDispatch();
  const task = useAppSelector(selectActiveTask) ?? sampleTask;
  const title = useAppSelector(selectProgramTitle);
  const levels = useAppSelector(selectProgramLevels) ?? [];

  const resetOnboarding = () => {
    dispatch(setHasSeenProgramLessonInstructions(false));
    showAlert({ title: 'Program onboarding state reset' });
  };
  const showProgress = () =>
    showChallengeProgress({
      prevActiveTask: sampleTask,
      activeTask: { ...sampleTask, progress: { current: 5, target: 5 } },
    });
  const completeProgram = () => {
    const program = {
      title: title ?? 'No Active Program',
      startDateTime: '2024-09-17T12:27:34.647440Z',
      endDateTime: '2024-10-17T12:27:34.647440Z',
      numberOfLevels: levels.length,
      numberOfTasks: levels.reduce((sum, { tasks }) => sum + tasks.length, 0),
    };
    openAppModal({ type: 'PROGRAM_COMPLETE', modalContent: { program } });
  };

  return (
    <DrawerExpandableRow label="Program Flows">
      <NavigateToScreenDrawerRow label="View all programs" routeName="DevPrograms" />
      <NavigateToScreenDrawerRow label="Fast forward" routeName="DevActiveProgramUtils" />
      <DrawerRow textLabel="Reset program onboarding state" onPress={resetOnboarding} />
      <DrawerRow textLabel="Trigger program progress" onPress={showProgress} />
      <DrawerRow
        textLabel="Trigger program challenge modal"
        onPress={() => openAppModal({ type: 'PROGRAM_TASK_COMPLETE', modalContent: { task } })}
      />
      <DrawerRow textLabel="Trigger program complete modal" onPress={completeProgram} />
      <DrawerRow
        textLabel="Trigger program level complete with playback"
        onPress={() => openAppModal({ type: 'PROGRAM_LEVEL_COMPLETE' })}
      />
      <NavigateToScreenDrawerRow
        label="Trigger program reflection"
        routeName="GenericForm"
        routeParams={{ formId: WEEKLY_REFLECTION, formType: 'program-reflection' }}
      />
      <DrawerRow
        textLabel="Trigger program onboarding modal"
        onPress={() => openAppModal({ type: 'PROGRAM_ONBOARDING' })}
      />
    </DrawerExpandableRow>
  );
}
