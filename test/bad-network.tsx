import type { UnknownAction } from '@reduxjs/toolkit';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startOfToday } from 'date-fns';
import type { FunctionComponent } from 'react';

import { getParticipantEvents, submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import { journalApi } from '~/services/journal/endpoints';
import { taskApi } from '~/services/monolith/blood-spot-cards';
import { DialogHost } from '~/shared/dialogs/DialogHost';
import { reloadProfile } from '~/shared/member/member-thunks';
import { ParticipantEventSelectors } from '~/store/slices/journal';
import { onHideNotification } from '~/store/slices/notifications';
import { navigationRef } from '~/utils/navigation';

import { startBackend } from './backend';
import { openScreen } from './open-screen';

// For tests of what a member records of their test, which must arrive once whatever the network does.

export type Store = Awaited<ReturnType<typeof startBackend>>['store'];
type Route = Parameters<typeof openScreen>[0]['name'];

export interface Recording {
  member: string;
  screen: readonly [Route, FunctionComponent, params?: object];
  /** What earlier screens have gathered. */
  gathered?: UnknownAction[];
  /** Logs what is to be corrected, and gives what the screen is told of it. */
  logged?: (store: Store) => Promise<object | void>;
  /** What the member does before the button works. */
  prepare?: () => unknown;
  /** The last of them sends it. */
  buttons: string[];
  /** What the member is told when the request to this path fails. */
  told: Record<string, string>;
  leadsTo: Route;
  /** What is new or changed in the end. */
  stored?: object;
  /** How many records there are in the end, compared with before. */
  more: number;
}

export const EVENTS = { '/participant-events': 'Network error' };

export const turnHour = () => fireEvent.keyDown(screen.getByLabelText('Hour'), { key: 'ArrowUp' });
export const typeBarcode = (barcode: string) => userEvent.type(screen.getByLabelText('Barcode'), barcode);

export const logTask = (event_type: string, test_config_id?: string) => async (store: Store) =>
  void (await store.dispatch(submitParticipantEvent({ event_type, test_config_id })).unwrap());

/** All that the tasks of a test leave behind, as the backend has it. */
export async function readRecords({ dispatch, getState }: Store): Promise<object[]> {
  const anew = { forceRefetch: true };
  const { getMealsForDate } = journalApi.endpoints;
  await dispatch(getParticipantEvents()).unwrap();
  const cards = await dispatch(taskApi.endpoints.getBloodSpotCards.initiate(undefined, anew)).unwrap();
  const meals = await dispatch(getMealsForDate.initiate(startOfToday(), anew)).unwrap();
  return [...ParticipantEventSelectors.selectAll(getState()), ...cards, ...meals];
}

/** Those that weren't there before, or not as they are now. */
export function findNews(before: object[], after: object[]) {
  const known = new Set(before.map((record) => JSON.stringify(record)));
  return after.filter((record) => !known.has(JSON.stringify(record)));
}

export const getRoute = () => navigationRef.getCurrentRoute()?.name;

/** Presses the last one twice. */
export async function pressAll(buttons: readonly string[]) {
  const find = (name: string) => screen.findByRole('button', { name: new RegExp(`^${name}`) });
  for (const name of buttons.slice(0, -1)) await userEvent.click(await find(name));
  await userEvent.dblClick(await find(buttons.at(-1)!));
}

/**
 * Lets each request fail once and lose its answer once: the member is told, keeps what they have gathered, and tries
 * again until it is stored.
 */
export async function recordOnBadNetwork({ member, screen: opened, ...recording }: Recording) {
  const [name, Screen, params] = opened;
  const { store, control } = await startBackend(member);
  await store.dispatch(reloadProfile());
  const logged = await recording.logged?.(store);
  const before = await readRecords(store);
  recording.gathered?.forEach(store.dispatch);
  const ScreenWithDialogs = () => (
    <>
      <Screen />
      <DialogHost />
    </>
  );
  await openScreen({
    store,
    name,
    screen: ScreenWithDialogs,
    params: { ...params, ...logged },
    cameFrom: 'JournalScreen',
    leadsTo: [...new Set<Route>(['JournalScreen', recording.leadsTo])],
  });
  // By then, what the screen asks for as it opens is there, too.
  await act(() => readRecords(store));
  await recording.prepare?.();
  const gathered = store.getState().task;

  for (const [path, message] of Object.entries(recording.told)) {
    for (const fault of ['offline', 'lost-answer']) {
      act(() => void store.dispatch(onHideNotification()));
      await control({ fault, path, times: 1 });
      await pressAll(recording.buttons);
      await waitFor(() => expect(store.getState().notifications.notification?.message.body).toBe(message));
      expect(store.getState().task).toEqual(gathered);
      expect(getRoute()).toBe(name);
    }
  }
  await pressAll(recording.buttons);
  await waitFor(() => expect(getRoute()).toBe(recording.leadsTo));

  const after = await act(() => readRecords(store));
  expect(findNews(before, after)).toEqual(
    recording.stored ? [expect.objectContaining(recording.stored)] : [],
  );
  expect(after.length - before.length).toBe(recording.more);
}
