import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { addDays, startOfToday } from 'date-fns';
import { leaveUnanswered, startBackend } from 'test/backend';
import {
  EVENTS,
  findNews,
  getRoute,
  pressAll,
  readRecords,
  recordOnBadNetwork,
  typeBarcode,
  type Recording,
  type Store,
} from 'test/bad-network';
import { openScreen } from 'test/open-screen';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { testingCycleEndpoints } from '~/services/testing-cycle/endpoints';
import { reloadProfile } from '~/shared/member/member-thunks';
import { loadTimelineContent } from '~/shared/test-programme/timeline/load-programme-content';
import { navigationRef } from '~/utils/navigation';

import { GutHealthTestScanInstructionsScreen } from './gut-test/GutHealthTestScanInstructionsScreen';
import { ReturnStoolSampleScreen } from './gut-test/ReturnStoolSampleScreen';
import { ReflectOnBiologyScreen } from './reflection/ReflectOnBiologyScreen';
import { MicrobiomeRetestSelectDateScreen } from './retest/MicrobiomeRetestSelectDateScreen';
import { RetestCantScanBarcodeScreen } from './retest/RetestCantScanBarcodeScreen';
import { RetestLogYourMealsScreen } from './retest/RetestLogYourMealsScreen';

const {
  RetestLogYourMeals,
  RetestMicrobiomeSelectStartDate,
  RetestScanned,
  TaskReflectBiology,
  TaskReturnStoolSample,
} = ParticipantEventKey;

const answerAll = () => {
  for (const slider of screen.getAllByRole('slider')) fireEvent.keyDown(slider, { key: 'ArrowRight' });
};

const recordings: Record<string, Recording> = {
  'a task': {
    member: 'erika',
    screen: ['ReturnStoolSample', ReturnStoolSampleScreen],
    buttons: ['Mark this task as complete'],
    told: EVENTS,
    leadsTo: 'JournalScreen',
    stored: { event_type: TaskReturnStoolSample, test_configuration_id: 'erika-test-2' },
    more: 1,
  },
  'the start of a tube scan': {
    member: 'erika',
    screen: ['GutHealthTestScanInstructions', GutHealthTestScanInstructionsScreen],
    buttons: ['Scan barcode'],
    told: { '/public/config/me': 'Network error' },
    leadsTo: 'GutHealthTestScan',
    more: 0,
  },
  'the day of a retest': {
    member: 'olga',
    screen: [
      'MicrobiomeRetestSelectDate',
      MicrobiomeRetestSelectDateScreen,
      { testConfigId: 'olga-test-2', startDate: addDays(startOfToday(), 5).toISOString() },
    ],
    buttons: ['Start on'],
    told: { '/me/olga-test-2': 'Unable to select start date', ...EVENTS },
    leadsTo: 'JournalScreen',
    stored: { event_type: RetestMicrobiomeSelectStartDate, test_configuration_id: 'olga-test-2' },
    more: 1,
  },
  'a reflection': {
    member: 'rosa',
    screen: ['ReflectOnBiology', ReflectOnBiologyScreen],
    prepare: answerAll,
    buttons: ['Done'],
    told: { '/biology_reflections': 'Network error', ...EVENTS },
    leadsTo: 'JournalScreen',
    stored: { event_type: TaskReflectBiology },
    more: 1,
  },
};

it.each(Object.keys(recordings))('on a bad network, %s can be sent again without being saved twice', (what) =>
  recordOnBadNetwork(recordings[what]!),
);

const typeOwnBarcode = async ({ dispatch }: Store) => {
  const { getLatestTestConfig } = testingCycleEndpoints.endpoints;
  const { test_configurations: kits } = await dispatch(getLatestTestConfig.initiate()).unwrap();
  await typeBarcode(kits[0]!.barcode!);
};

it.each([
  {
    member: 'olga',
    opened: { name: 'RetestCantScanBarcode', screen: RetestCantScanBarcodeScreen },
    prepare: typeOwnBarcode,
    button: 'Submit barcode',
    leadsTo: 'MicrobiomeRetestSetup',
    stored: { event_type: RetestScanned, test_configuration_id: 'olga-test-2' },
  },
  {
    member: 'greta',
    opened: { name: 'RetestLogYourMeals', screen: RetestLogYourMealsScreen },
    prepare: async () => undefined,
    button: 'Create meal',
    leadsTo: 'HomeTabs',
    stored: { event_type: RetestLogYourMeals, test_configuration_id: 'greta-test-2' },
  },
] as const)('$opened.name continues on a bad network, and is saved only once', async (step) => {
  const { store, control } = await startBackend(step.member);
  await store.dispatch(reloadProfile());
  await loadTimelineContent(store.dispatch, 'Prod');
  const before = await readRecords(store);
  await openScreen({
    ...step.opened,
    store,
    cameFrom: 'JournalScreen',
    leadsTo: ['JournalScreen', step.leadsTo],
  });
  await act(() => readRecords(store));
  for (const fault of ['offline', 'lost-answer', 'none']) {
    act(() => navigationRef.navigate(step.opened.name));
    await step.prepare(store);
    await control({ fault, path: '/participant-events', times: 1 });
    await pressAll([step.button]);
    await waitFor(() => expect(getRoute()).toBe(step.leadsTo));
    expect(store.getState().notifications.notification).toBeNull();
  }
  const after = await act(() => readRecords(store));
  expect(findNews(before, after)).toEqual([expect.objectContaining(step.stored)]);
});

it('the set-up of a retest continues after the scan, even if the request gets no response', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const { store } = await startBackend('olga');
  await loadTimelineContent(store.dispatch, 'Prod');
  await openScreen({
    store,
    name: 'RetestCantScanBarcode',
    screen: RetestCantScanBarcodeScreen,
    cameFrom: 'JournalScreen',
    leadsTo: ['JournalScreen', 'MicrobiomeRetestSetup'],
  });
  await typeOwnBarcode(store);
  const hearAgain = leaveUnanswered();
  fireEvent.click(screen.getByText('Submit barcode'));
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  await waitFor(() => expect(getRoute()).toBe('MicrobiomeRetestSetup'));
  hearAgain();
  jest.useRealTimers();
});
