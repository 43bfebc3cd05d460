import { fireEvent, render, screen } from '@testing-library/react';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';
import { skipToTask } from 'test/skip-to-task';

import { analyticsService } from '~/analytics/classic/analytics-service';
import type { ProgramTask } from '~/domain/programs/program-levels';
import { programsEndpoints } from '~/services/programs/endpoints';
import {
  markProgramTaskComplete,
  skipProgramTask,
  updateProgramChallenge,
} from '~/services/programs/update-user-program';
import * as appModal from '~/shared/app-modal/AppModalProvider';
import * as toasts from '~/shared/messages/toasts';
import { selectActiveTask } from '~/store/slices/program';
import { navigationRef } from '~/utils/navigation';

import { ChallengeProgressToast } from './ChallengeProgressToast';
import { ProgramCelebrations } from './ProgramCelebrations';

const { enrollUserToSpecificProgramVersion, getUserProgram } = programsEndpoints.endpoints;

test('each step is celebrated once, with the largest achievement', async () => {
  const { store, log } = await startBackend('stella');
  const { dispatch } = store;
  const celebrated: string[] = [];
  jest.spyOn(appModal, 'openAppModal').mockImplementation(({ type }) => void celebrated.push(type));
  jest.spyOn(toasts, 'showToastCard').mockImplementation(({ type }) => void celebrated.push(type));
  const track = jest.spyOn(analyticsService, 'track');
  render(<ProgramCelebrations />);

  const enrolment = { internalId: 'kiv_foundations', version: '3.8' };
  const program = await dispatch(enrollUserToSpecificProgramVersion.initiate(enrolment)).unwrap();
  await dispatch(getUserProgram.initiate({ id: program.id })).unwrap();
  const active = () => selectActiveTask(store.getState())!;
  const finish = () => dispatch(markProgramTaskComplete({ userTaskId: active().userTaskId })).unwrap();
  const scan = (itemId: string) =>
    dispatch(updateProgramChallenge({ itemId, actionType: 'SCAN', actionEntity: 'FOOD' }));
  const eventsSince = () => track.mock.calls.splice(0).map(([event]) => event);

  await finish();
  await dispatch(skipProgramTask({ userTaskId: 'of another time' }));
  await dispatch(skipProgramTask({ userTaskId: active().userTaskId })).unwrap();
  expect(celebrated.splice(0)).toEqual(['PROGRAM_TASK_COMPLETE', 'PROGRAM_TASK_COMPLETE']);
  eventsSince();

  await finish();
  expect(celebrated.splice(0)).toEqual(['PROGRAM_LEVEL_COMPLETE']);
  expect(eventsSince()).toMatchObject([
    { type: 'program_task_completed', task_level: 1, skipped: false, program_major_version: '3' },
    { type: 'program_level_completed', program_level: 1, total_program_levels: 3 },
    { type: 'program_level_started', program_level: 2, program_level_name: 'Add more plants' },
  ]);

  await skipToTask(dispatch, program, 'foundations-3-scan');
  await scan('apple');
  await scan('apple');
  expect(celebrated.splice(0)).toEqual(['ChallengeProgress']);
  expect(eventsSince()).toMatchObject([{ type: 'program_task_progression', task_progression: 0.5 }]);
  await scan('kimchi');
  await finish();
  expect(celebrated).toEqual(['PROGRAM_TASK_COMPLETE', 'PROGRAM_COMPLETE']);
  expect(log).toEqual([]);
});

test('a tap on the progress toast returns to the challenge from which the member came', async () => {
  const { store } = await startBackend('stella');
  const challengeAt = (current: number) =>
    ({ taskType: 'CHALLENGE', taskId: 'scan', progress: { current, target: 2 } }) as ProgramTask;
  const Message = () => (
    <ChallengeProgressToast prevActiveTask={challengeAt(0)} activeTask={challengeAt(1)} />
  );
  await openScreen({
    store,
    name: 'SearchStack',
    screen: Message,
    cameFrom: 'ProgramChallengeProgress',
    leadsTo: ['ProgramChallengeProgress'],
  });
  fireEvent.click(await screen.findByText('1 of 2 done'));
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(['ProgramChallengeProgress']);
});
