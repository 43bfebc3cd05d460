import { waitFor } from '@testing-library/react';
import { startBackend } from 'test/backend';

import { companionTabEndpoints } from '~/services/companion-tab/endpoints';
import { journalApi } from '~/services/journal/endpoints';
import { openProgram, selectActiveTask } from '~/store/slices/program';

import { programsEndpoints } from './endpoints';
import { mapLevels } from './mappers';
import type { ServerUserLevel } from './types';
import { updateProgramChallenge, updateUserProgram } from './update-user-program';

const {
  enrollUserToSpecificProgramVersion: enroll,
  fastForwardUserProgramUntil,
  getProgramOverview,
  getUserProgram,
  getUserPrograms,
  inviteUserToSpecificProgramVersion: invite,
  patchUserProgram,
  unenrollUserFromProgram,
} = programsEndpoints.endpoints;

const meal = (id: string, foodId: string) => ({
  id,
  name: id,
  meal_type: 'Lunch',
  start_at: new Date().toISOString(),
  start_at_tz: 'UTC',
  dishes: [
    {
      id: `${id}-dish`,
      serves: 1,
      serves_eaten: 1,
      servings: [{ id: `${id}-food`, food: { id: foodId }, quantity: '100', unit: 'g', eaten: '1' }],
    },
  ],
});

async function startEnrolled() {
  const { store, control, log } = await startBackend('rosa');
  const { dispatch } = store;
  await dispatch(getProgramOverview.initiate({ id: 'happy-gut-1-2' })).unwrap();
  await dispatch(getUserPrograms.initiate({}));
  const enrolled = await dispatch(enroll.initiate({ internalId: 'kiv_happy_gut', version: '1.2' })).unwrap();
  await dispatch(getUserProgram.initiate({ id: enrolled.id }));
  const program = () => store.getState().program;
  const active = () => selectActiveTask(store.getState());
  const finish = () => {
    const user_task = { user_task_id: active()!.userTaskId, status: 'COMPLETED' as const };
    return dispatch(updateUserProgram({ id: enrolled.id, locale: 'en-GB', patchParams: { user_task } }));
  };
  return { store, dispatch, control, log, id: enrolled.id, program, active, finish };
}

test('finishing a task activates the next one, and updates every list of programmes', async () => {
  const { store, dispatch, id, program, active, finish, log } = await startEnrolled();
  expect(program()).toMatchObject({
    programStatus: 'IN_PROGRESS',
    userProgramId: id,
    programTitle: 'A happier gut',
  });
  expect(active()).toMatchObject({ taskType: 'LEARN', title: 'Meet fermented foods' });

  const { payload } = await finish();
  expect(payload).toMatchObject({ id, status: 'IN_PROGRESS' });
  expect(active()).toMatchObject({ taskType: 'CHALLENGE', progress: { current: 0, target: 7 } });
  expect(program().patchUserProgramIsFetching).toBe(false);
  const listed = getUserPrograms
    .select({})(store.getState())
    .data?.find((one) => one.id === id);
  expect(listed?.levels?.[0]?.tasks?.[0]?.status).toBe('COMPLETED');

  await dispatch(fastForwardUserProgramUntil.initiate({ id, level: 2, task: 2 })).unwrap();
  await finish();
  expect(program().programStatus).toBe('COMPLETED');
  await dispatch(unenrollUserFromProgram.initiate({ userProgramId: id })).unwrap();
  await waitFor(() =>
    expect(program()).toEqual({ programStatus: 'NOT_STARTED', patchUserProgramIsFetching: false }),
  );
  expect(log).toEqual([]);
});

test('a challenge only counts matching meals, and a failure blocks neither the member nor the screens', async () => {
  const { dispatch, control, active, finish, program } = await startEnrolled();
  await finish();
  const progress = () => {
    const task = active();
    return task?.taskType === 'CHALLENGE' && task.progress?.current;
  };
  const log = (id: string, foodId: string) =>
    dispatch(journalApi.endpoints.submitMeal.initiate(meal(id, foodId) as never)).unwrap();
  await log('crisps', 'crisps');
  await log('kimchi', 'kimchi');
  await waitFor(() => expect(progress()).toBe(1));

  await dispatch(updateProgramChallenge({ itemId: 'kimchi', actionType: 'SCAN', actionEntity: 'FOOD' }));
  await control({ fault: '500', path: '/program-service' });
  const refused = { itemId: 'kimchi', actionType: 'LOG', actionEntity: 'MEAL' } as const;
  await dispatch(updateProgramChallenge(refused)).unwrap();
  expect((await finish()).type).toBe('programs/updateUserProgram/rejected');
  expect(program().patchUserProgramIsFetching).toBe(false);
  expect(progress()).toBe(1);
});

test('a late response doesn’t change the programme that the member has opened since', async () => {
  const { dispatch, id, program, active } = await startEnrolled();
  const enrolling = dispatch(enroll.initiate({ internalId: 'kiv_foundations', version: '3.8' }));
  const other = {
    programId: 'other',
    programStatus: 'NOT_STARTED',
    patchUserProgramIsFetching: false,
  } as const;
  const user_task = { user_task_id: active()!.userTaskId, status: 'COMPLETED' as const };
  const patching = dispatch(patchUserProgram.initiate({ id, patchParams: { user_task } }));
  dispatch(openProgram(other));
  await Promise.all([enrolling.unwrap(), patching.unwrap()]);
  await waitFor(() => expect(program()).toEqual(other));
});

test('an invitation adds the programme to the home tab', async () => {
  const { store } = await startBackend('stella');
  const cards = async () => {
    const tab = companionTabEndpoints.endpoints.getTab.initiate(
      { v: 'V10', 'X-Feature-Flags': '{}' },
      { forceRefetch: true },
    );
    return (await store.dispatch(tab).unwrap()).components.map(({ name }) => name);
  };
  expect(await cards()).not.toContain('KIV_FOUNDATIONS_PROGRAM_NOT_STARTED');
  const foundations = { internalId: 'kiv_foundations', version: '3.8' };
  await store.dispatch(invite.initiate(foundations)).unwrap();
  expect(await cards()).toContain('KIV_FOUNDATIONS_PROGRAM_NOT_STARTED');
  await store.dispatch(enroll.initiate(foundations)).unwrap();
  expect(await cards()).toContain('KIV_FOUNDATIONS_PROGRAM_STARTED');
});

test('unknown types of tasks and pages are left out', () => {
  const task = (type: string, content: object) => ({
    id: type,
    status: 'NOT_STARTED',
    task: { id: type, type, datocms_schema: content },
  });
  const level = {
    id: 'mine',
    status: 'NOT_STARTED',
    level: { id: 'level', datocms_schema: { playback: [{ internal_id: 'MOOD' }] } },
    tasks: [
      task('DANCE', {}),
      task('LEARN', {
        learn: {
          learn_content: [
            { type: 'HologramLearnPageDTO' },
            { type: 'ImageBelowTextLearnPageDTO', title: 'Below' },
            { type: 'VideoLearnPageDTO', streaming_url: 'film' },
          ],
        },
      }),
    ],
  } as unknown as ServerUserLevel;
  const [mapped] = mapLevels([level]);
  expect(mapped?.playback).toEqual([{ title: '', internalId: 'MOOD' }]);
  expect(mapped?.tasks).toMatchObject([
    {
      taskType: 'LEARN',
      learnIntro: {},
      learnKeyTakeaways: {},
      learnContent: [
        { type: 'CONTENT_IMAGE', title: 'Below' },
        { type: 'VIDEO', streamingUrl: 'film' },
      ],
    },
  ]);
});
