import { startTestBackend } from '../test-backend.ts';

test('a pint is a British or an American one, depending on the member’s country', async () => {
  const { call } = await startTestBackend();
  const path = '/gateway/recipeimport-service/public/import-recipe-from-schema';
  const unitFor = async (who: string) => {
    const { body } = await call(who, 'POST', path, { ingredients: ['1 pint milk'] });
    return body.recipe.servings[0].unit;
  };
  expect([await unitFor('rosa'), await unitFor('olga')]).toEqual(['pt', 'us pt']);
});
