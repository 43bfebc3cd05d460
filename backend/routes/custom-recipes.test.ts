import { startTestBackend } from '../test-backend.ts';

test('a recipe that a member has let go of makes way for a new one, the others stay', async () => {
  const { call } = await startTestBackend();
  const path = '/monolith/api/kiv_app/v3/custom-recipes/';
  const add = async (id: string) => {
    const servings = Array.from({ length: 100 }, (_, place) => ({ id: `${place}`, food: { id: 'kale' } }));
    return (await call('rosa', 'POST', path, { id, number_of_servings: 1, servings })).status;
  };
  for (let number = 1; number <= 100; number += 1) expect(await add(`stew-${number}`)).toBe(201);
  expect(await add('soup')).toBe(409);

  await call('rosa', 'PATCH', `${path}stew-7/`, { is_favourite: false });
  expect(await add('soup')).toBe(201);
  const { body: recipes } = await call('rosa', 'GET', `${path}list-all/`);
  expect(recipes).toHaveLength(100);
  expect(recipes.map(({ id }: { id: string }) => id)).not.toContain('stew-7');
});
