import { NavigationContainer } from '@react-navigation/native';
import { renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';

import { selectMealLoggingMealName, updateMealName } from '~/store/slices/core-loop-meal-logging';
import { createStore } from '~/store/store';

import { useAutosetMealTitle } from './use-autoset-meal-title';

function renderTitle(recognisedName: string) {
  const store = createStore();
  store.dispatch(updateMealName(recognisedName));
  const { rerender } = renderHook(
    (foods: string[]) =>
      useAutosetMealTitle({ ingredients: foods.map((food) => ({ id: food, servingId: food, name: food })) }),
    {
      initialProps: new Array<string>(),
      wrapper: ({ children }) => (
        <Provider store={store}>
          <NavigationContainer>{children}</NavigationContainer>
        </Provider>
      ),
    },
  );
  return { store, rerender };
}

it.each([
  ['after its first food', 'Snack', 'Granola bar'],
  ['as it was recognised', 'Granola bar', 'Granola bar'],
])('names a meal only once, %s', (_, recognisedName, name) => {
  const { store, rerender } = renderTitle(recognisedName);
  rerender(['Granola bar']);
  rerender(['Apple']);
  expect(selectMealLoggingMealName(store.getState())).toBe(name);
});

it('keeps the name of a meal when only one ingredient is left', () => {
  const { store, rerender } = renderTitle('Burrito bowl');
  rerender(['Rice', 'Beans']);
  rerender(['Beans']);
  rerender([]);
  rerender(['Rice']);
  expect(selectMealLoggingMealName(store.getState())).toBe('Burrito bowl');
});
