import { leaveUnanswered, startBackend } from 'test/backend';

import { taskApi } from '~/services/monolith/blood-spot-cards';
import { journalApi } from '~/services/journal/endpoints';
import { selectUnansweredMeals } from '~/store/slices/outbox';
import {
  setSelectedSetMealBarcode,
  setSetMealQuantityEaten,
  setSetMealType,
  setTaskMeasurementTime,
} from '~/store/slices/task';
import { createStore, type AppDispatch } from '~/store/store';

import { completeBloodSpotCard, updateBloodSpotMeasurementTime } from './blood-spot-cards';
import { createSetMeal, updateSetMeal } from './set-meals/log-set-meal';

const NOON = '2025-03-04T12:00:00.000Z';
const LATER = '2025-03-04T12:30:00.000Z';

function logBreakfast(dispatch: AppDispatch) {
  dispatch(setSetMealType('Breakfast'));
  dispatch(setSelectedSetMealBarcode('MEAL-11'));
  dispatch(setSetMealQuantityEaten(1));
  dispatch(setTaskMeasurementTime(NOON));
  return dispatch(createSetMeal()).unwrap();
}

it('logs a set meal once, with the latest answers, even if the first response was lost', async () => {
  const { store, control } = await startBackend('paula');
  const { dispatch } = store;
  const getMeals = () =>
    dispatch(journalApi.endpoints.getMealsForDate.initiate(new Date(NOON), { forceRefetch: true })).unwrap();

  dispatch(setSetMealType('Lunch'));
  dispatch(setSelectedSetMealBarcode('MEAL-11'));
  dispatch(setSetMealQuantityEaten(1));
  await expect(dispatch(createSetMeal()).unwrap()).rejects.toMatch('required fields');

  dispatch(setTaskMeasurementTime(NOON));
  await control({ fault: 'lost-answer', path: '/meals', times: 1 });
  await expect(dispatch(createSetMeal()).unwrap()).rejects.toBe('Network error');
  expect(await getMeals()).toHaveLength(1);
  dispatch(setSetMealQuantityEaten(0.5));
  await dispatch(createSetMeal()).unwrap();
  expect(await getMeals()).toMatchObject([{ dishes: [{ servings: [{ eaten: '0.5' }] }] }]);

  const { setMealToEdit, ...left } = store.getState().task;
  expect(left).toEqual({ setMealType: 'Lunch' });
  await dispatch(updateSetMeal({ setMealToEdit: setMealToEdit!, selectedMeasurementTime: LATER })).unwrap();
  expect(store.getState().task.setMealToEdit).toMatchObject({ id: setMealToEdit!.id, start_at: LATER });
  expect(await getMeals()).toHaveLength(1);
});

it('logs a set meal once, even if a failed try from before a restart is still in the outbox', async () => {
  const { store, control } = await startBackend('paula');
  await control({ fault: '500', path: '/meals', times: 1 });
  await expect(logBreakfast(store.dispatch)).rejects.toBeDefined();
  const [failed] = selectUnansweredMeals(store.getState());
  // After a restart, the app no longer knows the id of the first try.
  const early = { content: { ...failed, id: 'early' }, hasFailed: true } as const;
  const next = createStore({ ...store.getState(), outbox: { early } });
  await logBreakfast(next.dispatch);
  expect(next.getState().task.setMealToEdit?.id).toBe('early');
  expect(selectUnansweredMeals(next.getState())).toEqual([]);
});

it('keeps the set meal that was opened before the last one was saved', async () => {
  const { store } = await startBackend('paula');
  const breakfast = logBreakfast(store.dispatch);
  store.dispatch(setSetMealType('Lunch'));
  store.dispatch(setSelectedSetMealBarcode('MEAL-22'));
  await breakfast;
  const { setMealToEdit, selectedSetMealBarcode } = store.getState().task;
  expect([setMealToEdit, selectedSetMealBarcode]).toEqual([undefined, 'MEAL-22']);
});

it('a set meal is finished once it is saved, even if the diary can’t be updated', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const { store } = await startBackend('paula');
  const hearAgain = leaveUnanswered(({ method, url }) => method === 'GET' && url.includes('/meals/'));
  const breakfast = logBreakfast(store.dispatch);
  while (!store.getState().task.setMealToEdit) await jest.advanceTimersByTimeAsync(10);
  await jest.advanceTimersByTimeAsync(5000);
  await breakfast;
  hearAgain();
  jest.useRealTimers();
});

it('records a blood test once, and moves its time', async () => {
  const { store, control } = await startBackend('paula');
  const { dispatch } = store;
  const getCards = () =>
    dispatch(taskApi.endpoints.getBloodSpotCards.initiate(undefined, { forceRefetch: true })).unwrap();
  const dto = {
    measured_at: NOON,
    measured_at_tz: 'UTC',
    blood_spot_card_type: 120,
    blood_test_type: 'TASSO',
    barcode: 'KIV-1',
  } as const;

  await control({ fault: 'lost-answer', path: '/blood-spot-cards', times: 1 });
  await expect(dispatch(completeBloodSpotCard({ dto })).unwrap()).rejects.toBe('Network error');
  const card = await dispatch(completeBloodSpotCard({ dto })).unwrap();
  expect(await getCards()).toEqual([{ ...dto, id: card.id, barcode_photo: null }]);
  await dispatch(updateBloodSpotMeasurementTime({ dto: { ...card, measured_at: LATER } })).unwrap();
  expect(await getCards()).toMatchObject([{ id: card.id, measured_at: LATER }]);
});
