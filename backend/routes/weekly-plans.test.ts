import { startTestBackend } from '../test-backend.ts';

test('planning a shared recipe again updates the copies that its owner has changed since', async () => {
  const { call } = await startTestBackend();
  const recipes = '/monolith/api/kiv_app/v3/custom-recipes/';
  const service = '/gateway/recipe-service/public';
  const foods = (...ids: string[]) => ids.map((id) => ({ id, food: { id }, quantity: '100', unit: 'g' }));
  const loaf = { id: 'loaf', number_of_servings: 4, servings: foods('walnuts', 'carrot') };
  await call('wanda', 'POST', recipes, loaf);
  const { body: plan } = await call('rosa', 'POST', `${service}/plans?start_date=2027-01-11`);
  const saveCopy = async () => (await call('rosa', 'POST', `${service}/recipes/loaf/favourite`)).body.id;
  const add = (id: string, category: string) =>
    call('rosa', 'POST', `${service}/plans/${plan.id}/recipes?recipeId=${id}&recipeCategory=${category}`);

  const edited = await saveCopy();
  await call('rosa', 'PATCH', `${recipes}${edited}/`, { number_of_servings: 2 });
  await add(edited, 'BREAKFAST');
  await add(await saveCopy(), 'LUNCH');
  await call('wanda', 'PATCH', `${recipes}loaf/`, { servings: foods('carrot') });
  const ownVersion = await saveCopy();
  await call('rosa', 'PATCH', `${recipes}${ownVersion}/`, { servings: foods('carrot', 'dark-chocolate') });
  await add(ownVersion, 'SNACKS');
  const withoutNuts = await saveCopy();
  await add(withoutNuts, 'DINNER');
  await add(withoutNuts, 'LUNCH');

  const { body } = await call('rosa', 'GET', `${service}/plans?start_date=2027-01-11`);
  const planned = body.planned_recipes.map((one: Record<string, string>) => [one.category, one.recipe_id]);
  expect(planned).toEqual([
    ['BREAKFAST', edited],
    ['LUNCH', withoutNuts],
    ['SNACKS', ownVersion],
    ['DINNER', withoutNuts],
  ]);
});
