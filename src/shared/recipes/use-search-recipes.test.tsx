import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { startBackend } from 'test/backend';

import { useSearchRecipesWithFilter } from './use-search-recipes';

async function startSearch() {
  const { store, control } = await startBackend('rosa');
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result, rerender } = renderHook(useSearchRecipesWithFilter, {
    wrapper,
    initialProps: { filter: {}, pageSize: 5, debounceTime: 0 },
  });
  const settled = () => waitFor(() => expect(result.current.isFetching).toBe(false));
  const found = () => result.current.currentData ?? [];
  return { result, rerender, control, settled, found };
}

test('recipes load page by page until there are no more, and a new search term starts again', async () => {
  const { result, settled, found } = await startSearch();
  await settled();
  const [first] = found();
  expect(found()).toHaveLength(5);
  act(() => result.current.fetchNextPage());
  await settled();
  const ids = new Set(found().map(({ id }) => id));
  expect(ids.size).toBe(10);
  expect(found()[0]).toBe(first);

  act(() => result.current.setRecipeSearchTerm('le'));
  expect(result.current).toMatchObject({
    requiresLongerSearchTerm: true,
    isFetching: false,
    currentData: undefined,
  });
  act(() => result.current.setRecipeSearchTerm('lentil'));
  await settled();
  expect(found().length).toBeGreaterThan(0);
  expect(JSON.stringify(found())).toMatch(/lentil/i);
});

test('a new search doesn’t wait for a slow one before it, and a failure doesn’t affect the next search', async () => {
  const { result, rerender, control, settled } = await startSearch();
  await settled();
  await control({ fault: 'slow', path: 'recipes/search', times: 1 });
  const ask = jest.spyOn(globalThis, 'fetch');
  act(() => result.current.setRecipeSearchTerm('lentil'));
  await waitFor(() => expect(ask).toHaveBeenCalled());
  await control({ fault: '500', path: 'recipes/search' });
  act(() => result.current.setRecipeSearchTerm('salmon'));
  await waitFor(() => expect(result.current.error).toBeDefined());
  expect(result.current).toMatchObject({ currentData: undefined, hasFetchedAll: true });

  await control({ fault: 'none' });
  rerender({ filter: { nutritionTags: ['HIGH_FIBRE'] }, pageSize: 5, debounceTime: 0 });
  act(() => result.current.setRecipeSearchTerm(''));
  await settled();
  expect(result.current).toMatchObject({ error: undefined, hasFetchedAll: false });
});
