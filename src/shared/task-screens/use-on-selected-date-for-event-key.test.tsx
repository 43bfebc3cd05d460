import { act, waitFor } from '@testing-library/react';
import { addDays, startOfToday } from 'date-fns';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { findBlockAndDay } from '~/domain/test-programme/block-days';
import * as dialogs from '~/platform/dialogs';
import { getParticipantEvents, submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import { reloadProfile } from '~/shared/member/member-thunks';
import { selectMemberProgramme } from '~/shared/test-programme/member-programme';
import { selectStudyStartDate, selectStudyStartDateString } from '~/store/slices/auth-selectors';
import { ParticipantEventSelectors } from '~/store/slices/journal';
import { setUnsentKitBarcode } from '~/store/slices/task';
import { getLocalDateFromDate } from '~/utils/dates';
import { navigationRef } from '~/utils/navigation';

import { useOnSelectedDateForEventKey } from './use-on-selected-date-for-event-key';

const KEY = 'SELECT_START_DATE';
const inDays = (days: number) => addDays(startOfToday(), days);

async function openDatePicker(member: Parameters<typeof startBackend>[0]) {
  const { store, control } = await startBackend(member);
  await store.dispatch(reloadProfile());
  await store.dispatch(getParticipantEvents());
  const track = jest.spyOn(analyticsService, 'track').mockClear();
  const picker = {} as ReturnType<typeof useOnSelectedDateForEventKey>;
  function Picker() {
    Object.assign(picker, useOnSelectedDateForEventKey());
    return null;
  }
  await openScreen({
    store,
    name: 'TaskConfirmDate',
    screen: Picker,
    leadsTo: ['JournalScreen', 'ClassicSplash'],
  });
  const openScreens = { index: 1, routes: [{ name: 'JournalScreen' }, { name: 'TaskConfirmDate' }] } as const;
  act(() => navigationRef.resetRoot({ ...openScreens, routes: [...openScreens.routes] }));
  const state = () => store.getState();
  return {
    ...store,
    control,
    /** Resolves to "saved", or to the message of the error. */
    save: (day: Parameters<typeof picker.onSelectedDateForEventKey>[0]) =>
      act(() =>
        picker.onSelectedDateForEventKey(day).then(
          () => 'saved',
          (error: Error) => error.message,
        ),
      ),
    event: (key: string) => ParticipantEventSelectors.selectAll(state()).find((e) => e.event_type === key),
    message: () => state().notifications.notification?.message.body,
    datesSet: () => track.mock.calls.flat().filter(({ type }) => type === 'start_date_set'),
    screen: () => navigationRef.getCurrentRoute()?.name,
  };
}

it('saves the day before the chosen one, and then the event, and lets the member change the day', async () => {
  const { control, save, event, message, datesSet, screen, ...store } = await openDatePicker('kira');
  const choose = (days: number) => save({ key: KEY, date: inDays(days), completedEvent: event(KEY) });

  await choose(1);
  expect(message()).toContain('We cannot start your testing yet');
  await store.dispatch(submitParticipantEvent({ event_type: 'BOX_SCANNED' }));
  await control({ fault: '500', path: 'test_start_date', times: 1 });
  await choose(1);
  expect(message()).toBe('Unable to select start date');
  expect(event(KEY)).toBeUndefined();

  await control({ fault: 'offline', path: 'participant-events', times: 1 });
  expect(await choose(1)).toBe('Network error');
  expect([event(KEY), datesSet(), screen()]).toEqual([undefined, [], 'TaskConfirmDate']);

  await choose(1);
  expect(selectStudyStartDateString(store.getState())).toBe(getLocalDateFromDate(inDays(0)));
  expect(datesSet()).toEqual([
    { type: 'start_date_set', days_until_start_date: 1, start_date: getLocalDateFromDate(inDays(1)) },
  ]);
  expect(screen()).toBe('JournalScreen');

  const first = event(KEY);
  await control({ fault: 'lost-answer', path: 'test_start_date', times: 1 });
  await choose(42);
  expect(selectStudyStartDate(store.getState())).toEqual(inDays(42));
  expect(event(KEY)).toMatchObject({ id: first?.id, created_at: first?.created_at });
  expect(event(KEY)?.measured_at).not.toBe(first?.measured_at);
  expect(datesSet()).toHaveLength(1);

  // Members who leave the screen before the day is saved see a message, and stay where they are.
  act(() => navigationRef.navigate('TaskConfirmDate', { participantEventKey: KEY, selectedDate: '' }));
  const saving = choose(1);
  act(() => navigationRef.goBack());
  await saving;
  expect([message(), screen()]).toEqual(['Your tests start tomorrow', 'JournalScreen']);
});

it('choosing a day after the test shows why it isn’t possible, and restarts at the splash screen', async () => {
  const { save, screen, ...store } = await openDatePicker('paula');
  const before = selectStudyStartDate(store.getState());
  const told = jest.spyOn(dialogs, 'showAlert');
  await save({ key: KEY, date: inDays(5) });
  expect(screen()).toBe('ClassicSplash');
  expect(told).toHaveBeenCalledWith({
    title: expect.stringContaining('Your test day can’t be changed any more.'),
  });
  expect(selectStudyStartDate(store.getState())).toEqual(before);
});

it('saves the test day even if the backend refuses the scan of the kit', async () => {
  const { control, save, event, screen, ...store } = await openDatePicker('kira');
  await control({ time: addDays(new Date(), 5).toISOString() });
  act(() => void store.dispatch(setUnsentKitBarcode('123456-BOX1')));
  await control({ fault: '403', path: 'participant-events', times: 1 });
  expect(await save({ key: KEY, date: inDays(8) })).toBe('saved');
  expect(screen()).toBe('JournalScreen');
  // Without a recorded scan, the diary would have no tasks for the test day.
  const readPlace = () => findBlockAndDay(selectMemberProgramme(store.getState()), inDays(8));
  await waitFor(() => expect(readPlace()).toEqual({ contentBlock: 'test_day', dayInBlock: 1 }));
  expect(event(KEY)).toBeDefined();
});

it('records the start date of a retest only if the backend has accepted it', async () => {
  const { control, save, event, message, screen } = await openDatePicker({
    username: 'mona',
    firstName: 'Mona',
    about: 'has the kit of her retest',
    role: 'PREMIUM',
    studyDay: 100,
  });
  const key = 'RETEST_MICROBIOME_SELECT_START_DATE';
  const day = { key, date: inDays(3), testConfigId: 'mona-test-2' };
  expect(await save({ key, date: inDays(3) })).toContain('Empty testConfigId');
  await control({ fault: '500', path: 'testingcycle-service', times: 1 });
  await save(day);
  expect(message()).toBe('Unable to select start date');
  expect(event(key)).toBeUndefined();
  await save(day);
  expect(event(key)).toMatchObject({ test_configuration_id: 'mona-test-2' });
  expect(screen()).toBe('JournalScreen');
});
