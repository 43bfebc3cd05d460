import { Unit } from '~/domain/meal/unit';

import {
  addPhotoLoggingSuggestionId,
  addServings,
  addUnmatchedServings,
  coreLoopMealLoggingSlice,
  createMealFromBarcodeResponse,
  initMealFromPartialDish,
  quickSwapServing,
  selectMealloggingServingById,
  startServingSwap,
  startUnmatchedServingSwap,
  swapServing,
  swapUnmatchedServing,
  undoQuickSwapServing,
  updateMealName,
  updateServingQuantity,
  type IngredientServing,
} from './core-loop-meal-logging';

type Action = Parameters<typeof coreLoopMealLoggingSlice.reducer>[1];

const initialState = coreLoopMealLoggingSlice.getInitialState();
const run = (...actions: Action[]) => actions.reduce(coreLoopMealLoggingSlice.reducer, initialState);

const serving = (id: string, more: Partial<IngredientServing> = {}): IngredientServing => ({
  id,
  food: { id: `food-${id}`, name: `Food ${id}` },
  quantity: '100',
  unit: Unit.grams,
  ...more,
});

const photographed = (...servings: IngredientServing[]) => [
  initMealFromPartialDish({ photoId: 'photo', photoUrl: 'photo.jpg', mealType: 'Lunch' }),
  addServings({ servings }),
];

const dishOf = (...actions: Action[]) => run(...actions).meal?.dishes?.[0];

it('adds the results of the photo recognition to the meal', () => {
  const text = { id: 'text', original_text: 'a pinch of salt' };
  const dish = dishOf(
    ...photographed(serving('a')),
    addUnmatchedServings({ servings: [text] }),
    addPhotoLoggingSuggestionId('suggestion'),
  );
  expect(dish).toMatchObject({
    name: '',
    photos: [{ id: 'photo', url: 'photo.jpg' }],
    servings: [{ id: 'a' }],
    unmatched_servings: [text],
    photo_logging_photo_id: 'photo',
    photo_logging_suggestion_id: 'suggestion',
  });
});

it('creates a meal from a scanned food, in its own serving size or in grams', () => {
  const oats = { id: 'oats', name: 'Oats', photos: [{ id: '1', url: 'oats.jpg' }] };
  const scan = (food: typeof oats & { serving_sizes?: { name: string; amount?: number }[] }) =>
    createMealFromBarcodeResponse({ food, mealType: 'Breakfast' });

  expect(run(scan(oats)).meal).toMatchObject({
    name: 'Oats',
    dishes: [{ photos: oats.photos, servings: [{ quantity: '100', unit: 'g', food: oats }] }],
  });
  expect(dishOf(scan({ ...oats, serving_sizes: [{ name: 'bowl', amount: 40 }] }))?.servings[0]).toMatchObject(
    {
      quantity: '1',
      serving_size: { name: 'bowl', unit: 'g', amount: '40' },
    },
  );
});

it.each([
  [
    'a portion and a unit',
    { quantity: 2, servingSize: slice(), unit: Unit.ounces },
    ['2', slice(), undefined],
  ],
  ['a unit alone', { unit: Unit.ounces }, ['100', undefined, 'oz']],
  ['neither', {}, ['100', undefined, 'g']],
])('updates a serving with %s', (_case, change, expected) => {
  const held = photographed(serving('a', { serving_size: slice() }));
  const changed = dishOf(...held, updateServingQuantity({ servingId: 'a', ...change }))?.servings[0];
  expect([changed?.quantity, changed?.serving_size, changed?.unit]).toEqual(expected);
});

function slice() {
  return { name: 'slice', unit: Unit.grams, amount: '30' };
}

it('changes the quantity of quick swaps together with the serving', () => {
  const quickSwap = serving('quick', { quantity: '1', unit: undefined, serving_size: slice() });
  const held = photographed(serving('a', { quickSwaps: [quickSwap] }));
  const offerAfter = (...changes: Omit<Parameters<typeof updateServingQuantity>[0], 'servingId'>[]) =>
    dishOf(...held, ...changes.map((change) => updateServingQuantity({ servingId: 'a', ...change })))
      ?.servings[0]?.quickSwaps?.[0];
  expect(offerAfter({ quantity: 50, unit: Unit.grams })?.quantity).toBe('0.5');
  expect(offerAfter({ quantity: 5, servingSize: slice() })?.quantity).toBe('1.5');
  // The weight of a cup differs between foods, so the quick swap gets the same volume.
  const cup = { quantity: 1, unit: Unit.usCups };
  expect(offerAfter(cup)).toMatchObject({ quantity: '1', unit: 'us cup', serving_size: undefined });
  expect(offerAfter(cup, { quantity: 30, unit: Unit.grams })).toMatchObject({ quantity: '30', unit: 'g' });
});

it('renames a dish with a single food when that food is swapped', () => {
  const start = startServingSwap({ servingId: 'a', foodId: 'food-a' });
  const swap = swapServing({ serving: serving('new') });
  expect(dishOf(...photographed(serving('a')), start, swap)?.name).toBe('Food new');
  expect(dishOf(...photographed(serving('a'), serving('b')), start, swap)).toMatchObject({
    name: '',
    servings: [{ id: 'new' }, { id: 'b' }],
  });
});

it('undoes a quick swap only once', () => {
  const original = serving('b', { quickSwaps: [serving('quick')] });
  const swapped = [
    ...photographed(serving('a'), original, serving('c')),
    startServingSwap({ servingId: 'b', foodId: 'food-b' }),
    quickSwapServing({ quickSwap: serving('quick') }),
  ];
  const ids = (...actions: Action[]) => dishOf(...actions)?.servings.map(({ id }) => id);
  expect(ids(...swapped)).toEqual(['a', 'quick', 'c']);

  const undone = run(...swapped, undoQuickSwapServing());
  expect(undone.meal?.dishes?.[0]?.servings[1]).toEqual(original);
  expect(coreLoopMealLoggingSlice.reducer(undone, undoQuickSwapServing())).toEqual(undone);
});

it('replaces an unmatched ingredient with a food, at the end of the list', () => {
  const meal = [...photographed(serving('a')), addUnmatchedServings({ servings: [{ id: 'text' }] })];
  const start = startUnmatchedServingSwap({ servingId: 'text' });
  const swap = swapUnmatchedServing({ serving: serving('b') });
  expect(dishOf(...meal, start, swap)).toMatchObject({
    servings: [{ id: 'a' }, { id: 'b' }],
    unmatched_servings: [],
  });
  expect(dishOf(...meal, swap)?.servings).toHaveLength(1);
});

it('ignores changes if there is no meal, but keeps a name that arrives late', () => {
  expect(run(addServings({ servings: [serving('a')] }), undoQuickSwapServing())).toEqual(initialState);
  expect(run(updateMealName('Soup')).meal).toEqual({ name: 'Soup' });
});

it('looks up a serving again only if the dishes have changed', () => {
  const coreLoopMealLogging = run(...photographed(serving('a')));
  selectMealloggingServingById.resetRecomputations();
  expect(selectMealloggingServingById({ coreLoopMealLogging }, 'a')?.id).toBe('a');
  const renamed = coreLoopMealLoggingSlice.reducer(coreLoopMealLogging, updateMealName('Soup'));
  expect(selectMealloggingServingById({ coreLoopMealLogging: renamed }, 'a')?.id).toBe('a');
  expect(selectMealloggingServingById.recomputations()).toBe(1);
});
