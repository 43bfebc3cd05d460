import { startBackend } from 'test/backend';

import { TimelineContentSelectors } from '~/store/slices/content';

import { loadTimelineContent } from './load-programme-content';

test('a part of the programme never passes for the whole, and what is known is left as it is', async () => {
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
