import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';
import { skipToTask } from 'test/skip-to-task';

import type { MealSubmission } from '~/domain/meal/meal-submission';
import { journalApi } from '~/services/journal/endpoints';
import { programsEndpoints } from '~/services/programs/endpoints';
import { updateProgramChallenge } from '~/services/programs/update-user-program';
import { selectActiveLevelAndTaskIDs, selectActiveTask, selectUserProgramId } from '~/store/slices/program';
import { navigationRef } from '~/utils/navigation';

import { ProgramChallengeCantDoScreen } from './ProgramChallengeCantDoScreen';
import { ProgramChallengeProgressScreen } from './ProgramChallengeProgressScreen';

async function startChallenge(taskId: string) {
  const backend = await startBackend('stella');
  const { dispatch } = backend.store;
  const enrolment = { internalId: 'kiv_foundations', version: '3.8' };
  const { enrollUserToSpecificProgramVersion } = programsEndpoints.endpoints;
  const program = await dispatch(enrollUserToSpecificProgramVersion.initiate(enrolment)).unwrap();
  await skipToTask(dispatch, program, taskId);
  return backend;
}

const openChallenge = (store: Awaited<ReturnType<typeof startChallenge>>['store']) =>
  openScreen({
    store,
    name: 'ProgramChallengeProgress',
    screen: ProgramChallengeProgressScreen,
    params: selectActiveLevelAndTaskIDs(store.getState()),
  });

test('the history of a challenge can be loaded again after an error', async () => {
  const { store, control } = await startChallenge('foundations-3-scan');
  await store.dispatch(updateProgramChallenge({ itemId: 'apple', actionType: 'SCAN', actionEntity: 'FOOD' }));

  await control({ fault: '500', path: '/foods/bulk', times: 1 });
  await openChallenge(store);
  fireEvent.click(await screen.findByText('Try again'));
  expect(screen.queryByText('Nothing yet.')).toBeNull();
  await screen.findByText('Scanned today');
});

test('a challenge that is done for today continues after midnight, even while its screen is open', async () => {
  jest.useFakeTimers({ now: new Date(2025, 4, 14, 23), advanceTimers: true });
  const { store } = await startChallenge('foundations-1-log');
  const { submitMeal } = journalApi.endpoints;
  const meal = {
    id: 'late-dinner',
    meal_type: 'Dinner',
    start_at: new Date().toISOString(),
    start_at_tz: 'UTC',
  };
  await store.dispatch(submitMeal.initiate({ ...meal, dishes: [] } as unknown as MealSubmission)).unwrap();
  await openChallenge(store);
  await screen.findByText('Done for today. Next one in 1 h 0 min');
  expect(screen.queryByRole('button', { name: 'Log a meal' })).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(40 * 60_000));
  screen.getByText('Done for today. Next one in 0 h 20 min');
  await act(() => jest.advanceTimersByTimeAsync(21 * 60_000));
  screen.getByRole('button', { name: 'Log a meal' });
  jest.useRealTimers();
});

test('after a skip whose response was lost, a second tap doesn’t skip the next challenge', async () => {
  const { store, control } = await startChallenge('foundations-2-log');
  await openScreen({
    store,
    name: 'ProgramChallengeCantDo',
    screen: ProgramChallengeCantDoScreen,
    leadsTo: ['ProgramChallengeProgress'],
    cameFrom: 'ProgramChallengeProgress',
  });
  await control({ fault: 'lost-answer', path: '/user-program', times: 1 });
  fireEvent.click(screen.getByRole('button', { name: 'I don’t like these foods' }));
  await waitFor(() => expect(store.getState().program.patchUserProgramIsFetching).toBe(true));
  await waitFor(() => expect(store.getState().program.patchUserProgramIsFetching).toBe(false));

  // Loads the programme again, as the app does when the member returns to it.
  const id = selectUserProgramId(store.getState())!;
  const { initiate } = programsEndpoints.endpoints.getUserProgram;
  await act(() => store.dispatch(initiate({ id }, { forceRefetch: true })).unwrap());
  const nextTask = selectActiveTask(store.getState());
  expect(nextTask).toMatchObject({ taskId: expect.not.stringContaining('foundations-2-log') });
  fireEvent.click(screen.getByRole('button', { name: 'I don’t like these foods' }));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('ProgramChallengeProgress'));
  expect(selectActiveTask(store.getState())).toEqual(nextTask);
});
