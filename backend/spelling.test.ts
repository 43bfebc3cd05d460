import { startTestBackend } from './test-backend.ts';

test('members outside Britain read our texts in American spelling, and their own texts as they wrote them', async () => {
  const { call } = await startTestBackend();
  const places = '/monolith/api/kiv_app/v3';
  const { body: food } = await call('rosa', 'GET', `${places}/foods/greek-yoghurt/`);
  expect(food).toMatchObject({ id: 'greek-yoghurt', name: 'Greek yoghurt' });
  expect((await call('rosa', 'GET', `${places}/foods/rocket/?locale=en`)).body.name).toBe('Arugula');
  const dish = { id: 'dish', name: 'My favourite yoghurt', servings: [{ id: '1', food, quantity: '150' }] };
  const meal = { id: 'own', meal_type: 'Snack', start_at: new Date().toISOString(), start_at_tz: 'UTC' };
  await call('rosa', 'POST', `${places}/meals/`, { ...meal, dishes: [dish] });

  const { body } = await call('rosa', 'GET', `${places}/meals/own/?locale=en`);
  const eaten = { id: 'greek-yoghurt', name: 'Greek yogurt' };
  expect(body.dishes).toMatchObject([{ name: 'My favourite yoghurt', servings: [{ food: eaten }] }]);

  const photographed = await call(
    'rosa',
    'GET',
    `${places}/meals/?locale=en&from=2000-01-01T00:00:00Z&to=${new Date().toISOString()}`,
  );
  expect(JSON.stringify(photographed.body)).toContain('"name":"Yogurt with berries"');

  const recipe = {
    id: 'bowl',
    name: 'My yoghurt bowl',
    number_of_servings: 2,
    servings: [{ food, quantity: '150' }],
  };
  await call('rosa', 'POST', `${places}/custom-recipes/`, recipe);
  const recipes = await call('rosa', 'GET', '/gateway/recipe-service/public/recipes/custom?locale=en');
  expect(recipes.body).toMatchObject([{ name: 'My yoghurt bowl', servings: [{ food: eaten }] }]);

  const search = { search_term: 'my yoghurt bowl', edible_type: 'RECIPE', page: 0, size: 1 };
  const found = await call('rosa', 'POST', '/gateway/search-service/public/search/edibles?locale=en', search);
  expect(found.body.results.content).toMatchObject([{ name: 'My yoghurt bowl' }]);

  const stew = '/gateway/recipe-service/public/recipes/beef-and-root-vegetable-stew?locale=en';
  expect(JSON.stringify((await call('rosa', 'GET', stew)).body)).toContain('cook at 325 °F');

  const programmes = await call('rosa', 'GET', '/gateway/program-service/public/programs?locale=en');
  expect(JSON.stringify(programmes.body)).not.toMatch(/ (fibre|yoghurt|colours|programme) /i);

  const timeline = await call({ token: 'local-cms-key' }, 'POST', '/cms?locale=en', {
    query: '{ allTimelineContents(first: 100) { name } }',
  });
  expect(JSON.stringify(timeline.body)).toContain('Are you fiber-fueled?');

  const subtitles = await call(
    null,
    'GET',
    '/cms/assets/10000/subtitles/good-results-blood-sugar.srt?locale=en',
  );
  expect(subtitles.body).toContain('Add fiber');
});

test('“chips” and “jelly” are fries and a dessert in a British text, and crisps and jam in an American one', async () => {
  const { call } = await startTestBackend();
  const foodsOf = async (text: string, locale: string) => {
    const path = `/gateway/mealrecognition-service/public/app/recipe-from-description?locale=${locale}`;
    const { recipe } = (await call('rosa', 'POST', path, text)).body;
    return [recipe.name, ...recipe.servings.map(({ food }: { food: { id: string } }) => food.id)];
  };
  const lunch = 'Burger and chips';
  expect(await foodsOf(lunch, 'en-GB')).toEqual([lunch, 'burger', 'chips']);
  expect(await foodsOf(lunch, 'en')).toEqual([lunch, 'burger', 'crisps']);
  expect(await foodsOf('Jelly and toast', 'en-GB')).toEqual(['Jelly and toast', 'jelly', 'toast']);
  expect(await foodsOf('Jelly and toast', 'en')).toEqual(['Jam and toast', 'jam', 'toast']);
  const others = 'Fish and chips, fries and tortilla chips';
  expect(await foodsOf(others, 'en')).toEqual([others, 'fish-and-chips', 'chips', 'tortilla-chips']);
});
