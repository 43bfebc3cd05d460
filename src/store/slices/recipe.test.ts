import type { Recipe } from '~/domain/meal/recipe';

import { recipeSlice, RecipesSelectors, setRecipe } from './recipe';

test('the recipes that were seen first make way for new ones', () => {
  const { reducer, getInitialState } = recipeSlice;
  const names = Array.from({ length: 102 }, (_, place) => `recipe-${999 - place}`);
  const recipe = names.reduce((state, id) => reducer(state, setRecipe({ id } as Recipe)), getInitialState());
  expect(RecipesSelectors.selectTotal({ recipe })).toBe(100);
  expect(['recipe-999', 'recipe-998', 'recipe-997'].map((id) => id in recipe.entities)).toEqual([
    false,
    false,
    true,
  ]);
});

test('a recipe that is looked at again counts as new, whatever its id', () => {
  const { reducer, getInitialState } = recipeSlice;
  const ids = ['stew', ...Array.from({ length: 99 }, (_, place) => `recipe-${place}`), 'stew', '7'];
  const recipe = ids.reduce((state, id) => reducer(state, setRecipe({ id } as Recipe)), getInitialState());
  expect(['stew', '7', 'recipe-0'].map((id) => id in recipe.entities)).toEqual([true, true, false]);
});
