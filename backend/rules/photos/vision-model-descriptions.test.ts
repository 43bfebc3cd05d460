/** @jest-environment node */
import { startTestBackend } from '../../test-backend.ts';
import { startModel } from '../../test-model.ts';

const path = '/gateway/mealrecognition-service/public/app/recipe-from-description';

test('a vision model reads descriptions, but can’t add what the member leaves out', async () => {
  const { call, log } = await startTestBackend();
  const kedgeree = [
    { name: 'cooked rice', grams: 150 },
    { name: '1 boiled egg', grams: 50 },
  ];
  const oatCappuccino = [
    { name: 'oat milk', grams: 200 },
    { name: 'espresso', grams: 30 },
  ];
  const { asked, disconnect } = await startModel({
    title: 'kedgeree with courgettes',
    foods: [
      { name: 'kedgeree', grams: 200, ingredients: kedgeree },
      { name: 'courgettes', grams: 90 },
      { name: 'cappuccino', grams: 230, ingredients: oatCappuccino },
      { name: 'granola', grams: 40 },
      { name: 'milk', grams: 100 },
      { name: 'mozzarella', grams: 30 },
      { name: 'stardust', grams: 5 },
      { name: 'sugar', grams: 0 },
    ],
    avoided: ['dairy'],
    serves: 2,
    steps: ['Boil the rice.'],
  });

  // Ulla is American.
  const text = 'Kedgeree recipe (nut allergy) and jelly, no cheese';
  const { body } = await call('ulla', 'POST', path, text);
  expect(JSON.stringify(asked[0])).toMatch(/and jam, no cheese/);
  const { servings, text_servings, ...recipe } = body.recipe;
  expect(recipe).toMatchObject({
    name: 'Kedgeree with zucchini',
    number_of_servings: 2,
    instructions_steps: [{ instruction: 'Boil the rice.' }],
  });
  expect(servings).toMatchObject([
    { food: { name: 'White rice' }, quantity: 150, unit: 'g' },
    { food: { name: 'Boiled eggs' }, quantity: 50, unit: 'g' },
    { food: { name: 'Zucchini' }, quantity: 90, unit: 'g' },
    { food: { name: 'Oat milk' }, quantity: 200, unit: 'ml' },
    { food: { name: 'Espresso' } },
  ]);
  expect(text_servings).toMatchObject([
    { original_text: 'Granola (no nuts)', serving_unit_quantity: 40 },
    { original_text: 'Milk (no dairy)' },
    { original_text: 'Mozzarella (no cheese)' },
    { original_text: 'Stardust' },
  ]);
  expect(log).toEqual([]);
  disconnect();
});

test('if the vision model fails, our rules read the description', async () => {
  jest.spyOn(console, 'error').mockReturnValue();
  const { call, log } = await startTestBackend();
  const read = async () => {
    const { status, body } = await call('rosa', 'POST', path, 'two eggs and toast');
    return [
      status,
      body.recipe.name,
      ...body.recipe.servings.map(({ food }: { food: { id: string } }) => food.id),
    ];
  };
  const usual = [200, 'Two eggs and toast', 'eggs', 'toast'];
  const toast = { name: 'toast', grams: 70 };
  const { asked, disconnect } = await startModel(
    { title: 'Toast', foods: [] },
    { title: 'Toast', calories: 200 },
    { title: '…', foods: [toast] },
    { title: 'Toast', foods: [toast, { name: 'butter', grams: -10 }] },
  );
  for (let answers = 0; answers < 5; answers += 1) expect(await read()).toEqual(usual);
  expect(asked).toHaveLength(5);

  const wait = jest.spyOn(AbortSignal, 'timeout').mockReturnValue(AbortSignal.abort());
  expect(await read()).toEqual(usual);
  expect(wait).toHaveBeenCalledWith(20_000);
  expect(log).toHaveLength(5);
  disconnect();
});
