import type { PlainServing } from '~/domain/meal/serving';

import {
  addServingsScoreInRecipe,
  clearRecipeInEdit,
  createDraftRecipe,
  insertServingToRecipe,
  recipeEditSlice,
  removeServingFromRecipe,
  updateServingInRecipe,
} from './recipe-edit';

type Action = Parameters<typeof recipeEditSlice.reducer>[1];

const run = (...actions: Action[]) =>
  actions.reduce(recipeEditSlice.reducer, recipeEditSlice.getInitialState()).recipe;

const serving = (id: string): PlainServing => ({ id, food: { id, name: id }, quantity: '1' });
const insert = (id: string, atTop = false) => insertServingToRecipe({ serving: serving(id), atTop });

it('ignores ingredients until there is a recipe', () => {
  expect(run(clearRecipeInEdit(), insert('a'))).toEqual({});
  const ids = run(createDraftRecipe(), insert('a'), insert('b'), insert('c', true)).servings?.map(
    ({ id }) => id,
  );
  expect(ids).toEqual(['c', 'a', 'b']);
});

it('removes, replaces and scores only the given ingredient', () => {
  const started = [createDraftRecipe(), insert('a'), insert('b'), insert('c')];
  const { servings } = run(
    ...started,
    removeServingFromRecipe(0),
    updateServingInRecipe({ id: 'b', serving: serving('new') }),
    addServingsScoreInRecipe({ scores: { c: 70 } }),
  );
  expect(servings).toEqual([serving('new'), { ...serving('c'), food: { id: 'c', name: 'c', score: 70 } }]);
});
