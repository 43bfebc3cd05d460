import { Unit } from '~/domain/meal/unit';
import {
  addServings,
  initMealFromPartialDish,
  resetEditableInfo,
  selectMealLoggingMeal,
  startServingSwap,
} from '~/store/slices/core-loop-meal-logging';
import { setMeasurementParams } from '~/store/slices/food-in-edit-quantity';
import { createStore } from '~/store/store';

import { saveFoodInEdit } from './food-in-edit';
import { getDefaultMeasurementParams } from './QuantityFields';

const slice = { id: 'slice', name: 'slice', unit: Unit.grams, amount: '30' };
const inSlices = { measurementType: 'serving-size', displayName: 'slice', servingSize: slice } as const;
const inGrams = { measurementType: 'unit', displayName: 'grams', unit: Unit.grams } as const;
const measurementOptions = [inSlices, inGrams];

it('starts with the serving’s own amount, or with 1 of the first option', () => {
  const begin = (serving: object) => getDefaultMeasurementParams({ measurementOptions, ...serving });
  expect(begin({ servingQuantity: '80', servingUnit: Unit.grams })).toEqual({
    option: inGrams,
    quantity: 80,
  });
  const otherSlice = { ...slice, id: 'another' };
  expect(begin({ servingQuantity: '2', servingSize: otherSlice })).toEqual({ option: inSlices, quantity: 2 });
  expect(begin({})).toEqual({ option: inSlices, quantity: 1 });
  expect(getDefaultMeasurementParams({ measurementOptions: [] })).toBeUndefined();
});

describe('saving', () => {
  const food = { id: 'bread', servingId: 'old', name: 'Bread' };
  const found = { id: 'toast', servingId: 'new', name: 'Toast' };

  function openMeal() {
    const { dispatch, getState } = createStore();
    dispatch(initMealFromPartialDish({ photoId: 'photo', photoUrl: '', mealType: 'Lunch' }));
    dispatch(addServings({ servings: [{ id: 'old', food, quantity: '3', serving_size: slice }] }));
    const servings = () =>
      selectMealLoggingMeal(getState())?.dishes?.[0]?.servings.map(
        ({ id, quantity, unit, serving_size }) => `${quantity} ${serving_size?.name ?? unit} ${id}`,
      );
    return { dispatch, servings };
  }

  it('keeps the quantity if none is entered, and the unit, too, if no options have loaded', () => {
    const { dispatch, servings } = openMeal();
    expect(dispatch(saveFoodInEdit(food, true))).toBe('unchanged');
    expect(servings()).toEqual(['3 slice old']);
    dispatch(setMeasurementParams({ option: inGrams }));
    expect(dispatch(saveFoodInEdit(food, true))).toBe('updated');
    expect(servings()).toEqual(['3 g old']);
  });

  it('adds or replaces nothing without an amount', () => {
    const { dispatch, servings } = openMeal();
    dispatch(setMeasurementParams({ option: inGrams }));
    expect(dispatch(saveFoodInEdit(found, false))).toBe('unchanged');
    dispatch(startServingSwap({ servingId: 'old', foodId: food.id }));
    expect(dispatch(saveFoodInEdit(found, false))).toBe('unchanged');
    expect(servings()).toEqual(['3 slice old']);

    dispatch(setMeasurementParams({ option: inGrams, quantity: 20 }));
    expect(dispatch(saveFoodInEdit(found, false))).toBe('replaced');
    expect(servings()).toEqual(['20 g new']);
    dispatch(resetEditableInfo());
    expect(dispatch(saveFoodInEdit({ ...found, servingId: 'newer' }, false))).toBe('added');
    expect(servings()).toEqual(['20 g new', '20 g newer']);
  });
});
