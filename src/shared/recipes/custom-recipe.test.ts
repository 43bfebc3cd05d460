import { getRecipeTotalTime } from '~/domain/meal/recipe';
import type { PlainServing } from '~/domain/meal/serving';

import {
  getRecipePatchableChanges,
  hasRecipeBeenEdited,
  originForRecipe,
  validateCustomRecipe,
  validatePartialCustomRecipe,
} from './custom-recipe';

const oats: PlainServing = { id: 'oats', food: { id: '1', name: 'Oats' }, quantity: '60', unit: 'g' };
const porridge = { id: 'porridge', name: 'Porridge', number_of_servings: 1, servings: [oats] };

test('a recipe is cleaned before it is sent, and an incomplete one throws', () => {
  const servings = [{ ...oats, product: {}, quantity_method: 'weighed' }];
  expect(validateCustomRecipe({ ...porridge, name: '  Porridge ', servings, score: 80 })).toEqual({
    ...porridge,
    servings: [{ ...oats, food_state: null, quantity_method: null }],
  });
  expect(validatePartialCustomRecipe({ id: 'porridge', is_edited: true, score: 80 })).toEqual({
    id: 'porridge',
    is_edited: true,
  });
  expect(() => validateCustomRecipe({ ...porridge, number_of_servings: 0 })).toThrow(
    'Unable to submit recipe, missing number of servings',
  );
  expect(() => validatePartialCustomRecipe({ name: 'Porridge' })).toThrow('missing id');
});

test.each([
  ['x'.repeat(300), 256],
  [`${'x'.repeat(255)}🥣🥣`, 255],
])('a long name is shortened without cutting an emoji in half', (name, length) => {
  expect(validateCustomRecipe({ ...porridge, name }).name).toBe('x'.repeat(length));
});

test('only changed fields are sent, and the whole recipe once an ingredient has changed', () => {
  const changesOf = (changes: object) =>
    getRecipePatchableChanges({ originalRecipe: porridge, compareTo: { ...porridge, ...changes } });
  expect(changesOf({ name: 'Oats', servings: [{ ...oats, food: { ...oats.food } }] })).toEqual({
    name: 'Oats',
  });
  expect(changesOf({ servings: [{ ...oats, quantity: '80' }] })).toBeUndefined();
  expect(changesOf({ servings: [{ ...oats, unit: 'oz' }] })).toBeUndefined();
  const photo = { id: 'photo', url: 'photo.jpg' };
  expect(changesOf({ photo })).toEqual({ photo });
  expect(hasRecipeBeenEdited({ originalRecipe: porridge, compareTo: structuredClone(porridge) })).toBe(false);
  expect(hasRecipeBeenEdited({ compareTo: porridge })).toBe(true);
});

test.each([
  [{ origin: 'recipe_import', cloned_from_recipe_id: 7 }, 'recipe_import'],
  [{ cloned_from_recipe_id: 7 }, 'scraping'],
  [{ cloned_from_reference_recipe_id: 'stew' }, 'uk_chefs'],
  [{}, 'user_created'],
])('finds out where %o comes from', (recipe, origin) => expect(originForRecipe(recipe)).toBe(origin));

test.each([
  [{ total_time_mins: 0, prep_time_mins: 10, cook_time_mins: 20 }, 0],
  [{ total_time_mins: null, prep_time_mins: 10, cook_time_mins: 20 }, 30],
  [{ prep_time_mins: 10 }, undefined],
])('%o takes %p minutes', (times, minutes) => expect(getRecipeTotalTime(times)).toBe(minutes));
