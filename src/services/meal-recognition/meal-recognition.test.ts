import { startBackend } from 'test/backend';

import { dispatchMutation } from '~/services/base/dispatch-endpoint';
import { userPhotoServiceEndpoints } from '~/services/user-photo/endpoints';

import { mealRecognitionEndpoints } from './endpoints';
import { transformMealRecognitionResponseV3 } from './transforms';
import type { RecognisedServing } from './types';

const STIR_FRY = 'http://localhost/cms/pictures/pre-defined-meals/stir-fry.jpeg';

const serving = (id: string, more: Partial<RecognisedServing> = {}): RecognisedServing => ({
  food: { id, name: null, brand_name: null, photos: [{ id: null, url: null }] },
  quantity: 12.5,
  unit: 'tbsp',
  ...more,
});

it('creates servings with swaps from the last message of the stream', () => {
  const meal = {
    recipe: {
      id: 'suggestion',
      servings: [serving('rice', { serving_size: { name: null, unit: 'tbsp' } }), serving('peas')],
      text_servings: [{ id: 'text' }],
    },
    swap_candidates: [
      { food_to_swap_id: 'rice', food_swaps: [serving('quinoa')] },
      { food_to_swap_id: 'rice', food_swaps: [] },
      { food_to_swap_id: 'bread', food_swaps: [] },
    ],
  };
  const read = transformMealRecognitionResponseV3(meal);
  expect(read).toMatchObject({ unmatchedServings: [{ id: 'text' }], photoLoggingSuggestionId: 'suggestion' });
  const [rice, peas] = read.servings;
  expect(rice).toMatchObject({
    food: { id: 'rice', name: '', photos: [{ id: '', url: '' }] },
    quantity: '12.5',
    unit: undefined,
    eaten: '1.0',
    serving_size: { name: '', unit: 'g', amount: '0', photo: { url: '' } },
    quickSwaps: [{ food: { id: 'quinoa' } }],
  });
  expect(peas).not.toHaveProperty('quickSwaps');
  expect(transformMealRecognitionResponseV3(meal).servings[0]?.id).not.toBe(rice?.id);
  expect(transformMealRecognitionResponseV3({})).toEqual({ servings: [], unmatchedServings: [] });
  expect(() => transformMealRecognitionResponseV3({ servings: [{} as RecognisedServing] })).toThrow(
    TypeError,
  );
});

it('recognises dishes and recipes, and accepts links and swaps', async () => {
  const { store, control, log } = await startBackend('rosa');
  const { mealFromPhoto, recipeFromPhoto, recipeFromDescription, linkMealToSuggestion, addNewSwap } =
    mealRecognitionEndpoints.endpoints;
  const body = new FormData();
  body.append('photo', await (await fetch(STIR_FRY)).blob(), 'meal.jpg');
  const saved = await dispatchMutation(
    store.dispatch,
    userPhotoServiceEndpoints.endpoints.saveUserPhoto.initiate({ type: 'PHOTO_LOGGING', body }),
  );
  const photo = { photoId: saved.photo_id, imageUrl: saved.source_url_external, country: 'GB' } as const;

  const dish = await dispatchMutation(store.dispatch, mealFromPhoto.initiate(photo));
  expect(dish).toMatchObject({ name: 'Stir-fry with teriyaki sauce and brown rice', serves: 1 });
  expect(dish.servings[0]).toMatchObject({ food: { id: 'brown-rice' }, quantity: '1', unit: null });
  const suggestionId = dish.photo_logging_suggestion_id!;
  const link = { dishId: dish.id, mealId: 'meal', suggestionId };
  await dispatchMutation(store.dispatch, linkMealToSuggestion.initiate(link));
  const swap = {
    original_ingredient_id: 'brown-rice',
    new_ingredient_id: 'quinoa',
    suggestion_id: suggestionId,
  };
  await dispatchMutation(store.dispatch, addNewSwap.initiate([swap]));

  const recipe = await dispatchMutation(store.dispatch, recipeFromPhoto.initiate(photo));
  expect(recipe.servings?.[0]).toMatchObject({ food: { id: 'brown-rice' }, quantity: '180', unit: 'g' });
  const readDescription = (body: string) =>
    dispatchMutation(store.dispatch, recipeFromDescription.initiate({ body, country: 'GB' }));
  const described = await readDescription('200 g chickpeas, two eggs and some stardust');
  expect(described.servings).toMatchObject([
    { food: { id: 'chickpeas' }, quantity: '200', unit: 'g' },
    { food: { id: 'eggs' }, quantity: '110', unit: 'g' },
  ]);
  expect(described.text_servings).toMatchObject([{ original_text: 'some stardust' }]);
  // An unknown food stays a text, so that the member can choose what it is.
  const unknown = { servings: [], text_servings: [{ original_text: 'Stardust' }] };
  expect(await readDescription('Stardust')).toMatchObject(unknown);

  await control({ recognition: 'not-identified' });
  expect((await store.dispatch(mealFromPhoto.initiate(photo))).data).toBeNull();
  expect(log).toEqual([]);
});
