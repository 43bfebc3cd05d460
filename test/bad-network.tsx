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

// For tests of what members record during their test. Each record must be saved exactly once, even if the
// network fails.

export type Store = Awaited<ReturnType<typeof startBackend>>['store'];
type Route = Parameters<typeof openScreen>[0]['name'];

export interface Recording {
  member: string;
  screen: readonly [Route, FunctionComponent, params?: object];
  /** Actions that put data into the store, as earlier screens do. */
  gathered?: UnknownAction[];
  /** Logs an entry that the member will correct, and returns the screen's parameters for it. */
  logged?: (store: Store) => Promise<object | void>;
  /** Does what is needed before the button works. */
  prepare?: () => unknown;
  /** The buttons to press, in this order. The last one sends the data. */
  buttons: string[];
  /** For each path, the message that the member sees if the request fails. */
  told: Record<string, string>;
  leadsTo: Route;
  /** Fields of the record that is new or changed in the end. If missing, there is none. */
  stored?: object;
  /** How many records were added in the end. */
  more: number;
}

export const EVENTS = { '/participant-events': 'Network error' };

export const turnHour = () => fireEvent.keyDown(screen.getByLabelText('Hour'), { key: 'ArrowUp' });
export const typeBarcode = (barcode: string) => userEvent.type(screen.getByLabelText('Barcode'), barcode);

export const logTask = (event_type: string, test_config_id?: string) => async (store: Store) =>
  void (await store.dispatch(submitParticipantEvent({ event_type, test_config_id })).unwrap());

/** Loads the member's events and blood spot cards, and today's meals, from the backend. */
export async function readRecords({ dispatch, getState }: Store): Promise<object[]> {
  const anew = { forceRefetch: true };
  const { getMealsForDate } = journalApi.endpoints;
  await dispatch(getParticipantEvents()).unwrap();
  const cards = await dispatch(taskApi.endpoints.getBloodSpotCards.initiate(undefined, anew)).unwrap();
  const meals = await dispatch(getMealsForDate.initiate(startOfToday(), anew)).unwrap();
  return [...ParticipantEventSelectors.selectAll(getState()), ...cards, ...meals];
}

/** Returns the records that are new or have changed. */
export function findNews(before: object[], after: object[]) {
  const known = new Set(before.map((record) => JSON.stringify(record)));
  return after.filter((record) => !known.has(JSON.stringify(record)));
}

export const getRoute = () => navigationRef.getCurrentRoute()?.name;

/** Presses the buttons in this order, and the last one twice. */
export async function pressAll(buttons: readonly string[]) {
  const find = (name: string) => screen.findByRole('button', { name: new RegExp(`^${name}`) });
  for (const name of buttons.slice(0, -1)) await userEvent.click(await find(name));
  await userEvent.dblClick(await find(buttons.at(-1)!));
}

/**
 * Records something while each request first fails, and then loses its response. Each time, the member must
 * see a message and keep their data. The last attempt succeeds, and the data must be saved only once.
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
  // Meanwhile, the requests that the screen sends when it opens are answered as well.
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
