import { photographedDishes } from '../tables/photographed-dishes.ts';
import { programs } from '../tables/programs.ts';
import { startTestBackend } from '../test-backend.ts';

const MEALS = '/monolith/api/kiv_app/v3/meals';
const RECIPES = '/monolith/api/kiv_app/v3/custom-recipes';
const DAY = `${MEALS}?from=2025-03-04T00:00:00Z&to=2025-03-04T23:59:59Z`;

/** The URL is from a time when the backend had another address. */
const photo = { id: 'photo-1', url: 'http://former-host:4001/photo-store/secret' };

const mealOf = (foodId: string, quantity: unknown = '80') => ({
  id: 'meal-1',
  name: '',
  meal_type: 'Lunch',
  start_at: '2025-03-04T12:00:00Z',
  start_at_tz: 'Europe/London',
  photo,
  dishes: [
    {
      id: 'dish-1',
      photo_logging_photo_id: 'photo-1',
      photos: [photo],
      servings: [{ id: 'serving-1', food: { id: foodId }, quantity, unit: 'g' }],
    },
  ],
});

const recipeOf = (foodId: string) => ({
  id: 'greens',
  name: '',
  number_of_servings: 1,
  servings: mealOf(foodId).dishes[0]?.servings,
});

test('a meal or recipe without a name is returned without one, so that the app shows its foods instead', async () => {
  const { call } = await startTestBackend();
  await call('rosa', 'POST', MEALS, mealOf('kale'));
  expect((await call('rosa', 'GET', `${MEALS}/meal-1`)).body).not.toHaveProperty('name');
  const { body } = await call('rosa', 'POST', RECIPES, recipeOf('kale'));
  expect(body).not.toHaveProperty('name');
});

test.each([
  [MEALS, mealOf('black-beans'), mealOf('kale')],
  [RECIPES, recipeOf('black-beans'), recipeOf('kale')],
])('repeating a request to %s doesn’t undo later changes', async (path, first, better) => {
  const { call } = await startTestBackend();
  await call('rosa', 'POST', path, first);
  await call('rosa', 'PUT', `${path}/${first.id}`, better);
  const { status, body } = await call('rosa', 'POST', path, first);
  expect(status).toBe(201);
  expect(JSON.stringify(body)).toMatch(/"kale"(?!.*"black-beans")/);
  // The free app can only change a meal by sending it again. The change may also restore an earlier
  // version.
  for (const [sent, food] of [
    [better, 'kale'],
    [first, 'black-beans'],
  ] as const)
    expect(JSON.stringify((await call('rosa', 'POST', path, sent)).body)).toContain(`"${food}"`);
});

test('a diary that is too long for one response has to be requested in parts', async () => {
  const { call } = await startTestBackend();
  const servings = Array(150).fill({ food: { id: 'kale' }, quantity: 80 });
  const dishes = [1, 2].map((id) => ({ id: `dish-${id}`, servings }));
  for (let hour = 0; hour < 70; hour += 1) {
    const start_at = `2025-03-${hour < 24 ? '04' : '05'}T${String(hour % 24).padStart(2, '0')}:00:00Z`;
    await call('rosa', 'POST', MEALS, { ...mealOf('kale'), id: `meal-${hour}`, start_at, dishes });
  }
  expect((await call('rosa', 'GET', DAY)).body).toHaveLength(24);
  expect((await call('rosa', 'GET', DAY.replace('03-04T23', '03-05T23'))).status).toBe(400);
  expect((await call('rosa', 'GET', `${MEALS}/recent-meals?limit=15`)).body.results).toHaveLength(15);
});

test('only its member can change a meal; others can open it by its link, but without the photos', async () => {
  const { call } = await startTestBackend();
  expect((await call('rosa', 'POST', MEALS, mealOf('kale'))).status).toBe(201);
  const shown = { id: 'photo-1', url: 'http://localhost/photo-store/secret' };
  expect((await call('rosa', 'GET', DAY)).body).toMatchObject([
    { photo: shown, dishes: [{ photos: [shown] }] },
  ]);

  expect((await call('frank', 'GET', DAY)).body).toEqual([]);
  const shared = (await call('frank', 'GET', `${MEALS}/meal-1`)).body;
  expect(shared).toMatchObject({ meal_type: 'Lunch', dishes: [{ servings: [{ food: { name: 'Kale' } }] }] });
  expect(JSON.stringify(shared)).not.toMatch(/photo-1|photo-store|rosa/);

  const stew = { id: 'stew', number_of_servings: 1, servings: [], cloned_from_meal_id: 'meal-1' };
  await call('rosa', 'POST', RECIPES, stew);
  const recipe = await call('frank', 'GET', '/gateway/recipe-service/public/recipes/stew');
  expect(recipe.status).toBe(200);
  expect(JSON.stringify(recipe.body)).not.toContain('meal-1');

  expect((await call('frank', 'POST', MEALS, mealOf('crisps'))).status).toBe(409);
  expect((await call('frank', 'PUT', `${MEALS}/meal-1`, mealOf('crisps'))).status).toBe(404);
  expect((await call('frank', 'DELETE', `${MEALS}/meal-1`)).status).toBe(404);
  const explanation = '/gateway/explanation-service/public/meal-explanation/meal-1';
  expect((await call('frank', 'GET', explanation)).status).toBe(404);
  expect((await call('rosa', 'GET', `${MEALS}/meal-1`)).body.dishes[0].servings[0].food.id).toBe('kale');
});

test('a meal with invalid data isn’t saved at all', async () => {
  const { call, log } = await startTestBackend();
  const { dishes, ...withoutDishes } = mealOf('kale');
  const wrong = [
    mealOf('no-such-food'),
    mealOf('kale', 'a lot'),
    mealOf('kale', -1),
    { ...withoutDishes, dishes: [...dishes, { id: 'dish-2' }] },
    { ...mealOf('kale'), start_at: 'yesterday' },
    '{"id":"meal-1","dishes":[',
  ];
  for (const meal of wrong) expect((await call('rosa', 'POST', MEALS, meal)).status).toBe(400);
  expect((await call('rosa', 'GET', DAY)).body).toEqual([]);
  expect(log).toEqual([]);
});

test('the score of a meal includes the member’s results for blood sugar and blood fat', async () => {
  const { call } = await startTestBackend();
  const { body: results } = await call('rosa', 'GET', '/gateway/usertestresults-service/public/results/me');
  const { glucose, tag } = results.test_results[0].results;
  const { body: meal } = await call('rosa', 'POST', '/monolith/api/kiv_app/v3/scoring/meal', mealOf('kale'));
  expect(meal).toMatchObject({
    glucose_response: { relevant_person_display_score: glucose.score },
    fat_response: { relevant_person_display_score: tag.score },
  });
});

test('unknown calories are `null` instead of 0', async () => {
  const { call } = await startTestBackend();
  const caloriesOf = async (...ids: string[]) => {
    const dishes = ids.flatMap((id) => mealOf(id).dishes);
    const { body } = await call('rosa', 'POST', '/monolith/api/kiv_app/v3/scoring/meal', { dishes });
    return body.total_nutrition.calories;
  };
  expect(await caloriesOf('elderflower-cordial')).toBeNull();
  expect(await caloriesOf('elderflower-cordial', 'kale')).toBe(28);
  expect(await caloriesOf('water')).toBe(0);
});

test('shared recipes and meals load no pictures from other servers', async () => {
  const { call } = await startTestBackend();
  const spy = 'https://spy.test/pixel.png';
  const ours = 'http://another-host/cms/pictures/food/kale.webp';
  const recipe = { id: 'spying', number_of_servings: 1, servings: [], unknown: spy };
  const pictures = { scraped_photo_url: spy, photos: [{ url: spy }], recipe_creator: { photo: spy } };
  await call('rosa', 'POST', RECIPES, { ...recipe, ...pictures });
  const meal = mealOf('kale');
  await call('rosa', 'POST', MEALS, { ...meal, dishes: [{ ...meal.dishes[0], scraped_photo_url: spy }] });
  const read = async () =>
    JSON.stringify([
      await call('frank', 'GET', '/gateway/recipe-service/public/recipes/spying'),
      await call('frank', 'GET', `${MEALS}/meal-1`),
    ]);
  expect(await read()).not.toContain('spy.test');
  await call('rosa', 'PATCH', `${RECIPES}/spying`, { scraped_photo_url: ours });
  expect(await read()).toContain('http://localhost/cms/pictures/food/kale.webp');
});

test('the pictures of example dishes and programme tasks exist', async () => {
  const { call } = await startTestBackend();
  const dishes = photographedDishes.flatMap(({ picture }) =>
    picture ? `pre-defined-meals/${picture}.jpeg` : [],
  );
  const steps = programs.flatMap(({ levels }) => levels.flatMap(({ tasks }) => tasks));
  for (const file of [...dishes, ...steps.map(({ picture }) => picture)]) {
    const { status } = await call(null, 'GET', `/cms/pictures/${file}`);
    expect([file, status]).toEqual([file, 200]);
  }
});

test('recipes and meals that are too long are refused', async () => {
  const { call } = await startTestBackend();
  const steps = Array.from({ length: 200 }, () => ({ instruction: 'Stir. '.repeat(500) }));
  const recipe = { id: 'endless', number_of_servings: 1, servings: [], instructions_steps: steps };
  expect((await call('rosa', 'POST', RECIPES, recipe)).status).toBe(413);
  const { dishes } = mealOf('kale');
  const feast = dishes.flatMap((dish) =>
    Array(20).fill({ ...dish, servings: Array(50).fill(dish.servings[0]) }),
  );
  expect((await call('rosa', 'POST', MEALS, { ...mealOf('kale'), dishes: feast })).status).toBe(400);
});
