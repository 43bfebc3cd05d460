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

// Whatever scrolls is at its end at once.
Object.defineProperty(document.documentElement, 'clientWidth', { value: 390 });
Element.prototype.scroll = function scroll(this: Element) {
  this.scrollLeft = 390 * 100;
  this.dispatchEvent(new Event('scroll'));
};

afterEach(() => jest.restoreAllMocks());

it('is corrected, not logged again, at the end of its instructions', async () => {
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

it('is not logged by whoever reads ahead how it is done', async () => {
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

it('stays on its own day when its time is corrected later', async () => {
  const { store } = await startBackend('paula');
  const dto = {
    // Who means half past twelve may take it for that of the night.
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

it.each([
  [BloodTestType.DBS, undefined],
  [BloodTestType.NIGHTINGALE, '123456789012'],
])('gives up the barcode (%s) only where the screen before scans it anew', async (kind, barcode) => {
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
  await userEvent.click(await screen.findByRole('button', { name: 'Discard' }));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('JournalScreen'));
  expect(store.getState().task.scannedBloodSpotBarcode).toBe(barcode);
});

it('was taken when it was due, if it is logged on a later day', async () => {
  // Else the wheels of the time picker would turn to their ends.
  jest.spyOn(Element.prototype, 'scroll').mockReturnValue();
  const { store } = await startBackend('paula');
  store.dispatch(setSetMealType('Breakfast'));
  store.dispatch(setSelectedSetMealBarcode('MEAL-66'));
  store.dispatch(setSetMealQuantityEaten(1));
  store.dispatch(setTaskMeasurementTime(addHours(startOfYesterday(), 12).toISOString()));
  await store.dispatch(createSetMeal()).unwrap();
  const openedFor = getLocalDateFromDate(startOfYesterday());
  store.dispatch(setSelectedBloodTest({ bloodTestType: 'TASSO', timeAfterBreakfast: 120, openedFor }));
  await openScreen({
    store,
    name: 'BloodTestMeasurementTimePicker',
    screen: BloodTestMeasurementTimePickerScreen,
    leadsTo: ['BloodTestTassoConfirmation'],
  });
  await userEvent.click(await screen.findByRole('button', { name: 'Confirm time' }));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('BloodTestTassoConfirmation'));
  const cards = await dispatchQuery(store.dispatch, taskApi.endpoints.getBloodSpotCards.initiate());
  expect(cards.map((card) => card.measured_at)).toEqual([addHours(startOfYesterday(), 14).toISOString()]);
});

it('begins anew with a scanner that reads when that of a retest was left halfway', async () => {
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

it('is left for the diary, not for the screen that would log it again', async () => {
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
