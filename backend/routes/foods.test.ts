import { startTestBackend } from '../test-backend.ts';

const FAVOURITES = '/monolith/api/kiv_app/v3/foods/favourites/';

test('each member has their own favourite foods, without duplicates', async () => {
  const { call } = await startTestBackend();
  const idsOf = async (username: string, query = '') =>
    (await call(username, 'GET', FAVOURITES + query)).body.results.map(({ id }: { id: string }) => id);

  await call('rosa', 'POST', FAVOURITES, { foods: ['kale', 'blueberries'] });
  await call('rosa', 'POST', FAVOURITES, { foods: ['kale'] });
  expect(await idsOf('rosa')).toEqual(['kale', 'blueberries']);
  expect(await idsOf('rosa', '?limit=1&offset=1')).toEqual(['blueberries']);
  expect((await call('rosa', 'POST', FAVOURITES, { foods: ['no-such-food'] })).status).toBe(404);

  await call('frank', 'POST', `${FAVOURITES}delete/`, { foods: ['kale'] });
  await call('rosa', 'POST', `${FAVOURITES}delete/`, { foods: ['blueberries'] });
  expect(await idsOf('rosa')).toEqual(['kale']);
  expect(await idsOf('frank')).toEqual([]);
});

test('members can’t choose portions that only recipes use', async () => {
  const { call } = await startTestBackend();
  const { body } = await call('rosa', 'GET', '/monolith/api/kiv_app/v3/foods/garlic/');
  expect(body.serving_sizes).toEqual([{ id: 'garlic-clove', name: 'clove', unit: 'g', amount: '4' }]);
});
