import { startBackend } from 'test/backend';

import { TimelineContentSelectors } from '~/store/slices/content';

import { loadTimelineContent } from './load-programme-content';

test('the programme is only stored once all of it has loaded, and isn’t stored again if nothing has changed', async () => {
  const { store } = await startBackend('rosa');
  const getStored = () => TimelineContentSelectors.selectAll(store.getState());
  const ask = globalThis.fetch;
  const fail = () => Promise.reject(new TypeError('Network request failed'));
  const network = jest.spyOn(globalThis, 'fetch').mockImplementationOnce(ask).mockImplementation(fail);
  await expect(loadTimelineContent(store.dispatch, 'Prod')).rejects.toBeDefined();
  expect(getStored()).toEqual([]);

  network.mockImplementation(ask);
  const items = await loadTimelineContent(store.dispatch, 'Prod');
  const stored = getStored();
  expect(stored).toHaveLength(items.length);
  expect(stored.length).toBeGreaterThan(100);
  await loadTimelineContent(store.dispatch, 'Prod', false);
  expect(getStored()).toBe(stored);
});
