import type { Recipe } from '~/domain/meal/recipe';

import { recipeSlice, RecipesSelectors, setRecipe } from './recipe';

test('new recipes replace those that were seen first', () => {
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
