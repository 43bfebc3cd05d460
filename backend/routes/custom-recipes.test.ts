import { startTestBackend } from '../test-backend.ts';

test('a new recipe replaces one that is no longer a favourite, and the others stay', async () => {
  const { call } = await startTestBackend();
  const path = '/monolith/api/kiv_app/v3/custom-recipes/';
  const foods = (length: number) =>
    Array.from({ length }, (_, place) => ({ id: `${place}`, food: { id: 'kale' } }));
  const add = async (id: string, servings = foods(100)) =>
    (await call('rosa', 'POST', path, { id, number_of_servings: 1, servings })).status;
  const change = async (id: string, changes: object) =>
    (await call('rosa', 'PATCH', `${path}${id}/`, changes)).status;
  for (let number = 1; number <= 100; number += 1) expect(await add(`stew-${number}`)).toBe(201);
  expect(await add('soup')).toBe(409);

  await change('stew-7', { is_favourite: false });
  expect(await add('soup')).toBe(201);
  const { body: recipes } = await call('rosa', 'GET', `${path}list-all/`);
  expect(recipes).toHaveLength(100);
  expect(recipes.map(({ id }: { id: string }) => id)).not.toContain('stew-7');

  // If all the space is used, members can't add ingredients to a recipe either.
  expect(await change('stew-1', { servings: foods(99) })).toBe(200);
  expect(await add('salad', foods(1))).toBe(201);
  expect(await change('salad', { servings: foods(2) })).toBe(409);
  expect(await change('salad', { name: 'Salad' })).toBe(200);
});

test('long recipes use up the space sooner', async () => {
  const { call } = await startTestBackend();
  const path = '/monolith/api/kiv_app/v3/custom-recipes/';
  const long = {
    meal_description: 'x'.repeat(10_000),
    instructions_steps: Array(8).fill({ instruction: 'x'.repeat(10_000) }),
  };
  const add = async (id: string, texts = {}) =>
    (await call('rosa', 'POST', path, { id, number_of_servings: 1, servings: [], ...texts })).status;
  for (let number = 1; number <= 55; number += 1) expect(await add(`feast-${number}`, long)).toBe(201);
  expect(await add('feast-56', long)).toBe(409);
  expect(await add('soup')).toBe(201);
  expect((await call('rosa', 'PATCH', `${path}soup/`, long)).status).toBe(409);
});

test('a shared recipe is saved as a copy, without its owner’s private data', async () => {
  const { call } = await startTestBackend();
  const stew = {
    id: 'stew',
    name: 'Stew',
    number_of_servings: 4,
    servings: [{ id: 'a', food: { id: 'kale' }, quantity: '200', unit: 'g' }],
    photo: { id: 'photo', url: 'https://photos.test/me.jpg' },
    is_edited: true,
    cloned_from_meal_id: 'meal',
  };
  await call('wanda', 'POST', '/monolith/api/kiv_app/v3/custom-recipes/', stew);
  const keep = () => call('rosa', 'POST', '/gateway/recipe-service/public/recipes/stew/favourite');
  const { body: copy } = await keep();
  expect(copy).toMatchObject({
    name: 'Stew',
    number_of_servings: 4,
    servings: [{ food: { id: 'kale' }, quantity: '200' }],
    photo: null,
    is_favourite: true,
    cloned_from_reference_recipe_id: 'stew',
  });
  expect(copy.id).not.toBe('stew');
  expect([copy.is_edited, copy.cloned_from_meal_id].some(Boolean)).toBe(false);
  expect((await keep()).body.id).toBe(copy.id);

  // After the owner has changed the recipe, saving it again makes a copy of the new version.
  const beans = [{ id: 'b', food: { id: 'black-beans' }, quantity: '300', unit: 'g' }];
  await call('wanda', 'PATCH', '/monolith/api/kiv_app/v3/custom-recipes/stew/', { servings: beans });
  const { body: newCopy } = await keep();
  expect(newCopy).toMatchObject({ is_edited: false, servings: [{ food: { id: 'black-beans' } }] });
  const { body: own } = await call('rosa', 'GET', '/monolith/api/kiv_app/v3/custom-recipes/list-all/');
  expect(own).toMatchObject([
    { id: copy.id, is_edited: true, servings: [{ food: { id: 'kale' } }] },
    { id: newCopy.id },
  ]);
});

test('a copy counts as the original until the member changes it', async () => {
  const { call } = await startTestBackend();
  const original = '/gateway/recipe-service/public/recipes/three-bean-chilli';
  const keep = async () => (await call('rosa', 'POST', `${original}/favourite`)).body;
  const copy = await keep();
  const path = `/monolith/api/kiv_app/v3/custom-recipes/${copy.id}/`;
  await call('rosa', 'PATCH', path, { is_favourite: false });
  const { score: _, ...whole } = copy;
  await call('rosa', 'PUT', path, { ...whole, photo: { id: 'photo', url: null } });
  expect((await keep()).id).toBe(copy.id);

  const { body: changed } = await call('rosa', 'PATCH', path, { number_of_servings: 9 });
  expect(changed).toMatchObject({ is_edited: true, is_favourite: true });
  expect((await keep()).id).not.toBe(copy.id);
});

test('an American’s copy of a British recipe counts as the original', async () => {
  const { call } = await startTestBackend();
  const path = '/monolith/api/kiv_app/v3/custom-recipes/';
  const portion = { id: 'courgette-courgette', name: 'courgette', amount: 200 };
  const servings = [{ id: 'a', food: { id: 'courgette' }, quantity: '2', serving_size: portion }];
  await call('rosa', 'POST', path, { id: 'stew', number_of_servings: 2, servings });
  const { body: shown } = await call('olga', 'GET', '/gateway/recipe-service/public/recipes/stew');
  expect(shown.servings[0].serving_size.name).toBe('zucchini');
  const copy = { ...shown, id: 'copy', is_edited: undefined, cloned_from_reference_recipe_id: 'stew' };
  expect((await call('olga', 'POST', path, copy)).body.is_edited).toBe(false);
});
