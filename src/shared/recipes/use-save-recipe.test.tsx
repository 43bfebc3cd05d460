import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { startBackend } from 'test/backend';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { customRecipesApi } from '~/services/monolith/custom-recipes';

import { useSaveOrUpdateCustomRecipeHandler, useUpdateRecipe } from './use-save-recipe';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useRoute: () => ({}),
}));

const soup = {
  id: 'soup',
  name: 'Soup',
  number_of_servings: 2,
  servings: [{ id: 'kale', food: { id: 'kale', name: 'Kale' }, quantity: '200', unit: 'g' as const }],
  text_servings: [{ id: 'line', original_text: 'a secret' }],
};

test('a recipe is saved as a new one, changed in part and as a whole, and a server error rejects', async () => {
  const { store, control } = await startBackend('rosa');
  const track = jest.spyOn(analyticsService, 'track');
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(
    () => ({
      saveAsNew: useSaveOrUpdateCustomRecipeHandler({ type: 'save-as-new', source: 'existing' }),
      update: useUpdateRecipe('existing'),
    }),
    { wrapper },
  );
  const listAll = () =>
    store
      .dispatch(customRecipesApi.endpoints.listAllCustomRecipes.initiate(undefined, { forceRefetch: true }))
      .unwrap();

  const saved = await act(() => result.current.saveAsNew(soup, 72));
  expect(saved).toMatchObject({ name: 'Soup', is_favourite: true });
  const ids = [saved.id, saved.servings?.[0]?.id, saved.text_servings?.[0]?.id];
  expect(ids).not.toEqual(expect.arrayContaining([expect.stringMatching(/soup|kale|line/)]));
  expect(track).toHaveBeenCalledWith(
    expect.objectContaining({
      type: 'recipe_created',
      recipe_id: saved.id,
      score: 72,
      unmatched_ingredients: 1,
    }),
  );

  await act(() => result.current.update({ ...saved, name: 'Green soup' }, saved));
  const doubled = saved.servings!.map((serving) => ({ ...serving, quantity: '400' }));
  await act(() => result.current.update({ ...saved, name: 'Greener soup', servings: doubled }, saved));
  expect(await listAll()).toMatchObject([{ name: 'Greener soup', servings: [{ quantity: '400' }] }]);

  await control({ fault: '500', path: 'recipes' });
  await act(() => expect(result.current.saveAsNew(soup)).rejects.toThrow());
  await control({ fault: 'none' });
  expect(await listAll()).toHaveLength(1);
});
