import { confirmMealTrackingSlice, setInitialConfirmMeal } from './confirm-meal-tracking';
import { createMealFromBarcodeResponse, initMealFromPartialDish } from './core-loop-meal-logging';

it.each([
  initMealFromPartialDish({ photoId: 'photo', photoUrl: 'photo.jpg', mealType: 'Lunch' }),
  createMealFromBarcodeResponse({ food: { id: 'bar', name: 'Granola bar' }, mealType: 'Snack' }),
])('doesn’t compare a new meal with the previous one ($type)', (start) => {
  const { reducer } = confirmMealTrackingSlice;
  const before = reducer(undefined, setInitialConfirmMeal({ servings: [], mealName: 'Soup' }));
  expect(reducer(before, start).initialMealName).toBeUndefined();
});
