import { CommonActions, StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { addHours, addMinutes, startOfYesterday } from 'date-fns';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { BloodTestType } from '~/domain/test-programme/study';
import { dispatchQuery } from '~/services/base/dispatch-endpoint';
import { taskApi } from '~/services/monolith/blood-spot-cards';
import { DialogHost } from '~/shared/dialogs/DialogHost';
import { completeBloodSpotCard } from '~/shared/test-programme/blood-spot-cards';
import { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import { createSetMeal } from '~/shared/test-programme/set-meals/log-set-meal';
import {
  setScannedBloodSpotBarcode,
  setSelectedBloodTest,
  setSelectedSetMealBarcode,
  setSetMealQuantityEaten,
  setSetMealType,
  setTaskMeasurementTime,
} from '~/store/slices/task';
import { getLocalDateFromDate } from '~/utils/dates';
import { navigationRef } from '~/utils/navigation';

import { BloodTestTassoInstructionsScreen } from '../collection-device/device-screens';
import { DoBloodTestResearchScreen } from '../research-blood-test/retest-screens';
import { BloodTestMeasurementTimePickerScreen } from './BloodTestMeasurementTimePickerScreen';
import { BloodTestPostSampleScreen } from './BloodTestPostSampleScreen';
import { DoYourBloodTestScreen } from './DoYourBloodTestScreen';

// Every scroll jumps straight to the last page.
Object.defineProperty(document.documentElement, 'clientWidth', { value: 390 });
Element.prototype.scroll = function scroll(this: Element) {
  this.scrollLeft = 390 * 100;
  this.dispatchEvent(new Event('scroll'));
};

afterEach(() => jest.restoreAllMocks());

test('a logged blood test is corrected at the end of its instructions, not logged again', async () => {
  const { store } = await startBackend('paula');
  const dto = {
    measured_at: new Date().toISOString(),
    measured_at_tz: 'UTC',
    blood_spot_card_type: 120,
    blood_test_type: BloodTestType.TASSO,
  } as const;
  const card = await store.dispatch(completeBloodSpotCard({ dto })).unwrap();
  await openScreen({
    store,
    name: 'DoYourBloodTest',
    screen: DoYourBloodTestScreen,
    params: { initialMode: TaskScreenMode.Incomplete },
    leadsTo: ['BloodTestMeasurementTimePicker'],
  });
  const logged = { existingBloodSpotCard: card, initialMode: TaskScreenMode.Completed };
  act(() => navigationRef.dispatch(StackActions.push('DoYourBloodTest', logged)));
  fireEvent.click(await screen.findByRole('button', { name: 'Review instructions' }));
  fireEvent.click(await screen.findByRole('button', { name: 'Log your blood test' }));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'BloodTestMeasurementTimePicker',
    params: { existingBloodSpotCard: { id: card.id } },
  });
});

test('instructions that are read ahead of the test day don’t log a blood test', async () => {
  const { store } = await startBackend('paula');
  await openScreen({
    store,
    name: 'BloodTestTassoInstructions',
    screen: BloodTestTassoInstructionsScreen,
    params: { initialMode: TaskScreenMode.Preview },
  });
  await screen.findByText('Pack · 3 of 3');
  expect(screen.queryByRole('button', { name: 'Log your blood test' })).toBeNull();
});

test('a blood test stays on its day when its time is corrected later', async () => {
  const { store } = await startBackend('paula');
  const dto = {
    // Members who mean 12:30 PM may have chosen 12:30 AM.
    measured_at: addMinutes(startOfYesterday(), 30).toISOString(),
    measured_at_tz: 'UTC',
    blood_spot_card_type: 120,
    blood_test_type: BloodTestType.TASSO,
  } as const;
  const existingBloodSpotCard = await store.dispatch(completeBloodSpotCard({ dto })).unwrap();
  const picker = {
    name: 'BloodTestMeasurementTimePicker',
    screen: BloodTestMeasurementTimePickerScreen,
  } as const;
  await openScreen({ store, ...picker, params: { existingBloodSpotCard } });
  await screen.findByLabelText('Hour');
  expect(screen.queryByLabelText('Day')).toBeNull();
  fireEvent.keyDown(screen.getByLabelText('AM or PM'), { key: 'ArrowDown' });
  screen.getByText('Yesterday');
});

test.each([
  [BloodTestType.DBS, undefined],
  [BloodTestType.NIGHTINGALE, '123456789012'],
])('going back from the time picker of a %s test leaves the barcode %s', async (kind, barcode) => {
  const { store } = await startBackend('bella');
  store.dispatch(setSelectedBloodTest({ bloodTestType: kind, timeAfterBreakfast: 0 }));
  store.dispatch(setScannedBloodSpotBarcode('123456789012'));
  const ScreenWithDialogs = () => (
    <>
      <BloodTestMeasurementTimePickerScreen />
      <DialogHost />
    </>
  );
  await openScreen({
    store,
    name: 'BloodTestMeasurementTimePicker',
    screen: ScreenWithDialogs,
    cameFrom: 'JournalScreen',
    leadsTo: ['JournalScreen'],
  });
  await userEvent.click(await screen.findByRole('button', { name: 'Go back' }));
  await userEvent.click(await screen.findByRole('button', { name: 'Leave' }));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('JournalScreen'));
  expect(store.getState().task.scannedBloodSpotBarcode).toBe(barcode);
});

test.each([
  [120, 14],
  // Counts from lunch, which isn't logged. Breakfast is.
  [360, 18],
] as const)(
  'a test %i minutes after breakfast at 12 that is logged late begins at %i',
  async (timeAfterBreakfast, hour) => {
    // Otherwise, the mock above turns the wheels of the time picker to their ends.
    jest.spyOn(Element.prototype, 'scroll').mockReturnValue();
    const { store } = await startBackend('paula');
    store.dispatch(setSetMealType('Breakfast'));
    store.dispatch(setSelectedSetMealBarcode('MEAL-66'));
    store.dispatch(setSetMealQuantityEaten(1));
    store.dispatch(setTaskMeasurementTime(addHours(startOfYesterday(), 12).toISOString()));
    await store.dispatch(createSetMeal()).unwrap();
    const openedFor = getLocalDateFromDate(startOfYesterday());
    store.dispatch(setSelectedBloodTest({ bloodTestType: 'TASSO', timeAfterBreakfast, openedFor }));
    await openScreen({
      store,
      name: 'BloodTestMeasurementTimePicker',
      screen: BloodTestMeasurementTimePickerScreen,
      leadsTo: ['BloodTestTassoConfirmation'],
    });
    await userEvent.click(await screen.findByRole('button', { name: 'Confirm time' }));
    await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('BloodTestTassoConfirmation'));
    const cards = await dispatchQuery(store.dispatch, taskApi.endpoints.getBloodSpotCards.initiate());
    expect(cards.map((card) => card.measured_at)).toEqual([addHours(startOfYesterday(), hour).toISOString()]);
  },
);

test('the phone’s back button frees the scanner, even if the meals for the time picker can’t be loaded', async () => {
  const { store, control } = await startBackend('paula');
  await control({ fault: '500', path: '/meals' });
  const openedFor = getLocalDateFromDate(startOfYesterday());
  store.dispatch(setSelectedBloodTest({ bloodTestType: 'DBS', timeAfterBreakfast: 120, openedFor }));
  store.dispatch(setScannedBloodSpotBarcode('123456789012'));
  await openScreen({
    store,
    name: 'BloodTestMeasurementTimePicker',
    screen: BloodTestMeasurementTimePickerScreen,
    cameFrom: 'JournalScreen',
    leadsTo: ['JournalScreen'],
  });
  await screen.findByRole('button', { name: 'Try again' });
  // Browsers only call the app's listeners after a touch or a key press.
  await userEvent.click(document.body);
  act(() => history.back());
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('JournalScreen'));
  expect(store.getState().task.scannedBloodSpotBarcode).toBeUndefined();
});

test('the blood test of a retest forgets the barcode of an interrupted scan', async () => {
  const { store } = await startBackend('erika');
  store.dispatch(setScannedBloodSpotBarcode('123456789012'));
  await openScreen({
    store,
    name: 'DoBloodTestResearch',
    screen: DoBloodTestResearchScreen,
    params: { initialMode: TaskScreenMode.Incomplete },
    leadsTo: ['RetestResearchBloodTestScanBarcode'],
  });
  await userEvent.click(await screen.findByRole('button', { name: 'Scan the tube' }));
  expect(navigationRef.getCurrentRoute()?.name).toBe('RetestResearchBloodTestScanBarcode');
  expect(store.getState().task.scannedBloodSpotBarcode).toBeUndefined();
});

test('going back after a blood test was logged leads to the diary', async () => {
  const { store } = await startBackend('paula');
  const leadsTo = ['JournalScreen', 'BloodTestMeasurementTimePicker'] as const;
  const screenOfTest = { name: 'BloodTestPostSample', screen: BloodTestPostSampleScreen } as const;
  await openScreen({ store, ...screenOfTest, leadsTo: [...leadsTo] });
  const routes = [...leadsTo, screenOfTest.name].map((name) => ({ name }));
  act(() => navigationRef.dispatch(CommonActions.reset({ index: 2, routes })));
  await screen.findByRole('button', { name: 'Back to my diary' });
  await userEvent.click(document.body);
  history.back();
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('JournalScreen'));
});
