import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { startBackend } from 'test/backend';

import { Unit } from '~/domain/meal/unit';
import { getConfirmableFoodDetails } from '~/shared/meal-logging/confirmable-details';
import { reloadProfile } from '~/shared/member/member-thunks';
import {
  onConfirmableSelected,
  onEditableMeasurementParamUpdate,
} from '~/store/slices/confirmable-quantity-modal';

import { getDefaultMeasurementParams } from './default-measurement';
import { useHighCalorieItemCheck } from './use-high-calorie-item-check';

/** Opens the sheet for two cups of rice, as an American recipe has them. */
async function openRice() {
  const { store } = await startBackend('rosa');
  await store.dispatch(reloadProfile());
  const food = { id: 'white-rice', name: 'White rice' };
  const rice = { id: 'rice', food, quantity: '2', unit: Unit.usCups };
  const confirmable = { dish: { id: 'dish', servings: [rice] }, serving: rice, source: 'edit' };
  store.dispatch(onConfirmableSelected(confirmable));
  const { measurementOptions } = await store.dispatch(getConfirmableFoodDetails(food.id)).unwrap();
  return { store, measurement: getDefaultMeasurementParams({ measurementOptions, confirmable }) };
}

test('an amount stays what it is in a country that doesn’t count in its unit', async () => {
  const { measurement } = await openRice();
  expect(measurement).toMatchObject({ quantity: 2, option: { unit: Unit.usCups, displayName: 'cups' } });
});

test('an amount is taken though nobody answers whether it is much', async () => {
  const { store, measurement } = await openRice();
  store.dispatch(onEditableMeasurementParamUpdate(measurement!));
  globalThis.fetch = () => new Promise(() => undefined);
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result: check } = renderHook(useHighCalorieItemCheck, { wrapper });
  const confirm = jest.fn();
  jest.useFakeTimers();
  void check.current(confirm, undefined);
  await act(() => jest.advanceTimersByTimeAsync(6000));
  jest.useRealTimers();
  expect(confirm).toHaveBeenCalledWith(measurement, 'under-calorie-threshold', undefined);
});
