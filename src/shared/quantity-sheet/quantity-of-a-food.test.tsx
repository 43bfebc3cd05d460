import { act, renderHook, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { onRetry } from 'design-system/base/second-chance';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { leaveUnanswered, startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import type { PlainServing } from '~/domain/meal/serving';
import { Unit } from '~/domain/meal/unit';
import { repeatFailedQueries } from '~/services/base/repeat-failed-queries';
import { getConfirmableFoodDetails } from '~/shared/meal-logging/confirmable-details';
import { reloadProfile } from '~/shared/member/member-thunks';
import {
  onConfirmableSelected,
  onEditableMeasurementParamUpdate,
} from '~/store/slices/confirmable-quantity-modal';

import { getDefaultMeasurementParams } from './default-measurement';
import { DishQuantityModalContent } from './DishQuantityModalContent';
import { useHighCalorieItemCheck } from './use-high-calorie-item-check';

/** Picks two US cups of rice, or two of another `portion`. Returns the amount with which the sheet starts. */
async function openRice(portion: Pick<PlainServing, 'unit' | 'serving_size'> = { unit: Unit.usCups }) {
  const { store } = await startBackend('rosa');
  await store.dispatch(reloadProfile());
  const food = { id: 'white-rice', name: 'White rice' };
  const rice = { id: 'rice', food, quantity: '2', ...portion };
  const confirmable = { dish: { id: 'dish', servings: [rice] }, serving: rice, source: 'edit' };
  store.dispatch(onConfirmableSelected(confirmable));
  const { measurementOptions } = await store.dispatch(getConfirmableFoodDetails(food.id)).unwrap();
  return { store, measurement: getDefaultMeasurementParams({ measurementOptions, confirmable }) };
}

test('an amount keeps its unit in a country that doesn’t use it', async () => {
  const { measurement } = await openRice();
  expect(measurement).toMatchObject({ quantity: 2, option: { unit: Unit.usCups, displayName: 'cups' } });
});

test('an amount keeps its portion, even if the food no longer has it', async () => {
  const serving_size = { id: 'white-rice-ladle', name: 'ladle', amount: '90', unit: Unit.grams };
  const { measurement } = await openRice({ serving_size });
  expect(measurement).toMatchObject({ quantity: 2, option: { servingSize: serving_size } });
});

test('an amount is confirmed even if the check for many calories gets no response', async () => {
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

test('while the details of a food don’t load, the sheet shows its name, and members can remove it or try again', async () => {
  const { store } = await startBackend('rosa');
  const food = { id: 'white-rice', name: 'White rice' };
  store.dispatch(onConfirmableSelected({ serving: { id: 'rice', food, quantity: '2' } }));
  const hearAgain = leaveUnanswered();
  const stop = onRetry(() => store.dispatch(repeatFailedQueries()));
  const remove = jest.fn();
  const LATE_MS = 21_000;
  jest.useFakeTimers({ now: Date.now() - LATE_MS });
  const Sheet = () => <DishQuantityModalContent onConfirm={jest.fn()} onDelete={remove} />;
  await openScreen({ store, name: 'AddMeal', screen: Sheet });
  screen.getByText('White rice');
  await act(() => jest.advanceTimersByTimeAsync(LATE_MS));
  hearAgain();
  jest.useRealTimers();
  await userEvent.click(screen.getByRole('button', { name: 'Remove' }));
  expect(remove).toHaveBeenCalled();
  await userEvent.click(screen.getByRole('button', { name: 'Try again' }));
  await screen.findByRole('button', { name: 'Save quantity' });
  stop();
});
