import { startBackend } from 'test/backend';

import { reflectionsEndpoints } from './endpoints';

test('a level is played back with what the member ate over it', async () => {
  const { store, log } = await startBackend('rosa');
  const { getProgramsLevelPlayback } = reflectionsEndpoints.endpoints;
  const daysAgo = (days: number) => new Date(Date.now() - days * 24 * 3600 * 1000).toISOString();
  const playBack = async (from: number, to: number) => {
    const span = { fromDatetime: daysAgo(from), toDatetime: daysAgo(to) };
    return (await store.dispatch(getProgramsLevelPlayback.initiate(span)).unwrap()).playback_data[0]!;
  };
  const { start_value, end_value, delta } = await playBack(20, 1);
  expect(delta).toBe(end_value! - start_value!);
  expect(await playBack(400, 300)).toMatchObject({ type: 'DIET_SCORE', delta: null });
  expect(log).toEqual([]);
});
