import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { addDays } from 'date-fns';
import { startBackend } from 'test/backend';

import { DialogHost } from '~/shared/dialogs/DialogHost';
import { completeBloodSpotCard } from '~/shared/test-programme/blood-spot-cards';
import { createSetMeal } from '~/shared/test-programme/set-meals/log-set-meal';
import {
  setSelectedSetMealBarcode,
  setSetMealQuantityEaten,
  setSetMealType,
  setTaskMeasurementTime,
} from '~/store/slices/task';

import { askToShiftSpecialTasks, findSpecialTasks } from './shift-special-tasks';

const TEST_DAY = new Date('2025-03-04T00:00:00.000Z');

test('blood tests move with the test day, unless the tester cancels or a request fails', async () => {
  const { store, control } = await startBackend('paula');
  const { dispatch } = store;
  const dto = { measured_at_tz: 'UTC', blood_test_type: 'TASSO' } as const;
  for (const time of [120, 360] as const) {
    const measured_at = `2025-03-04T${time === 120 ? '10' : '14'}:00:00.000Z`;
    await dispatch(
      completeBloodSpotCard({ dto: { ...dto, measured_at, blood_spot_card_type: time } }),
    ).unwrap();
  }
  const showToast = jest.fn();
  render(<DialogHost />);

  async function shift(answer: string) {
    const tasks = await findSpecialTasks(dispatch, TEST_DAY);
    let isAgreed: Promise<boolean> | undefined;
    act(() => {
      isAgreed = askToShiftSpecialTasks({ dispatch, showToast, diff: -3, ...tasks });
    });
    await userEvent.click(await screen.findByText(answer));
    expect(await isAgreed).toBe(answer === 'Okay');
    const { completedBloodSpotCards } = await findSpecialTasks(dispatch, TEST_DAY);
    return completedBloodSpotCards.map(({ measured_at }) => measured_at.slice(0, 13)).toSorted();
  }
  const before = ['2025-03-04T10', '2025-03-04T14'];
  expect(await shift('Cancel')).toEqual(before);

  await control({ fault: '500', path: '/blood-spot-cards/*', times: 1 });
  expect(await shift('Okay')).toEqual(before);
  expect(showToast).toHaveBeenCalledTimes(1);

  expect(await shift('Okay')).toEqual(['2025-03-01T10', '2025-03-01T14']);
});

test('set meals that were moved into the future are found, so that they can be moved back', async () => {
  const { store } = await startBackend('paula');
  const testDay = addDays(new Date(), 3);
  [
    setSetMealType('Breakfast'),
    setSelectedSetMealBarcode('MEAL-66'),
    setSetMealQuantityEaten(1),
    setTaskMeasurementTime(testDay.toISOString()),
  ].forEach(store.dispatch);
  await store.dispatch(createSetMeal()).unwrap();
  expect((await findSpecialTasks(store.dispatch, testDay)).completedSetMeals).toHaveLength(1);
});
