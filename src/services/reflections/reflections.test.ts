import { startBackend } from 'test/backend';

import { formsEndpoints } from '~/services/forms/endpoints';

import { reflectionsEndpoints } from './endpoints';

const { getProgramsLevelPlayback } = reflectionsEndpoints.endpoints;

test('the playback of a level contains the change of the diet score', async () => {
  const { store, log } = await startBackend('rosa');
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

test('a reflection counts for the level that it ends, even if the phone’s clock is ahead', async () => {
  const { store } = await startBackend('rosa');
  const lookBack = async (answerNumeric: number) => {
    const fromDatetime = new Date().toISOString();
    const inAMinute = new Date(Date.now() + 60_000).toISOString();
    const formResponse = {
      id: 'J0k6ECRJRc6vn-VJ7ML32Q',
      locale: 'en',
      startedAt: inAMinute,
      completedAt: inAMinute,
      userQuestionResponses: [{ id: 'energy', answerNumeric }],
    };
    await store.dispatch(formsEndpoints.endpoints.saveResponse.initiate({ formResponse })).unwrap();
    const toDatetime = new Date().toISOString();
    const request = getProgramsLevelPlayback.initiate({ fromDatetime, toDatetime });
    const { playback_data } = await store.dispatch(request).unwrap();
    return playback_data.find(({ type }) => type === 'ENERGY');
  };
  // There is no earlier answer to compare the first one with.
  expect(await lookBack(8)).toMatchObject({ end_value: 8, delta: null });
  expect(await lookBack(5)).toMatchObject({ start_value: 8, end_value: 5, delta: -3 });
});
