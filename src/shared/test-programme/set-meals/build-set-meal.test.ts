import { startBackend } from 'test/backend';

import { mealContainsKivFoodOfMealType } from '~/domain/set-meals/logged-set-meals';
import { dispatchMutation } from '~/services/base/dispatch-endpoint';
import { journalApi } from '~/services/journal/endpoints';

import { createNewSetMealObject, updateSetMealObject } from './build-set-meal';

const MORNING = '2025-03-04T08:00:00.000Z';
const NOON = '2025-03-04T12:00:00.000Z';

it('logs a set meal by the code on its pack, and changes it later', async () => {
  const { store, log } = await startBackend('paula');
  const { dispatch } = store;
  const { submitMeal, updateMeal } = journalApi.endpoints;
  const meal = await createNewSetMealObject(dispatch, 'GB', 'Breakfast', 1, 'MEAL-11', MORNING);
  expect(meal.dishes[0]).toMatchObject({ name: 'Test muffin', servings: [{ eaten: '1', serving_size: {} }] });
  const logged = await dispatchMutation(dispatch, submitMeal.initiate(meal.prepareToSubmit()));
  expect(mealContainsKivFoodOfMealType(logged, 'Breakfast')).toBe(true);

  const changed = await updateSetMealObject({
    dispatch,
    setMealToEdit: logged,
    selectedSetMealBarcode: 'MEAL-88',
    setMealQuantityEaten: 0.5,
    selectedMeasurementTime: NOON,
    setMealType: 'Lunch',
  });
  const stored = await dispatchMutation(dispatch, updateMeal.initiate(changed.prepareToSubmit()));
  expect(stored).toMatchObject({ id: meal.id, meal_type: 'Lunch', start_at: NOON });
  expect(stored.dishes[0]).toMatchObject({
    name: 'Test cookie',
    start_at: NOON,
    servings: [{ eaten: '0.500', food: { id: 'test-cookie' } }],
  });
  expect(logged.dishes[0]?.name).toBe('Test muffin');

  const unknown = createNewSetMealObject(dispatch, 'GB', 'Lunch', 1, 'MEAL-0', NOON);
  await expect(unknown).rejects.toThrow('barcode returned 0 results');
  const incomplete = createNewSetMealObject(dispatch, 'GB', 'Lunch', undefined, 'MEAL-11', NOON);
  await expect(incomplete).rejects.toThrow('required fields are undefined');
  expect(log).toEqual([]);
});
