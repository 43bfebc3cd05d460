import { startOfToday } from 'date-fns';
import { startBackend } from 'test/backend';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import { testingCycleEndpoints } from '~/services/testing-cycle/endpoints';
import { getLocalDateFromDate } from '~/utils/dates';

import {
  transformBoostersAndSuppressors,
  transformTestingHistory,
  userTestResultsEndpoints,
} from './endpoints';
import type { MicrobiomeResult } from './types';

const { getTestingHistory, getFoodBrowseGutBoostersSuppressors } = userTestResultsEndpoints.endpoints;
const { getLatestTestConfig, getFullTestConfigurations, patchTestConfig } = testingCycleEndpoints.endpoints;

const DAY_MS = 24 * 3600 * 1000;

test('blood results arrive before gut results', async () => {
  const { store, control, log } = await startBackend('rosa');
  const results = async (study_day: number) => {
    await control({ member: 'rosa', study_day });
    const history = store.dispatch(getTestingHistory.initiate({ dummyData: false }, { forceRefetch: true }));
    return (await history.unwrap()).test_results.map((cycle) => cycle.results);
  };
  expect(await results(10)).toEqual([]);
  expect(await results(20)).toMatchObject([{ glucose: { score: expect.any(Number) }, microbiome: null }]);

  const [complete] = await results(40);
  expect(complete?.microbiome?.good_gut_bugs).toHaveLength(50);
  const { gut_boosters } = await store.dispatch(getFoodBrowseGutBoostersSuppressors.initiate()).unwrap();
  expect(gut_boosters.map(({ id }) => id).sort()).toEqual(
    complete?.microbiome?.boosters.map(({ food_id }) => food_id).sort(),
  );
  expect(log).toEqual([]);
});

test('a retest starts on the day that the member chooses, and its results are added to the others', async () => {
  const { store, control } = await startBackend('rosa');
  await control({ member: 'rosa', study_day: 100 });
  const latest = async () => (await store.dispatch(getLatestTestConfig.initiate())).data?.test_configurations;
  const [retest] = (await latest()) ?? [];
  expect(retest).toMatchObject({ testing_cycle: 2, test_start_date: null });

  const today = startOfToday();
  const testConfigurationUpdateRequest = { test_start_date: today.toISOString() };
  const change = { id: retest!.test_config_id, testConfigurationUpdateRequest };
  await store.dispatch(patchTestConfig.initiate(change)).unwrap();
  await Promise.all(store.dispatch(testingCycleEndpoints.util.getRunningQueriesThunk()));
  expect((await latest())?.[0]?.test_start_date).toBe(getLocalDateFromDate(today));
  const all = await store.dispatch(getFullTestConfigurations.initiate()).unwrap();
  expect(all.test_configurations).toHaveLength(2);

  const sample = { event_type: ParticipantEventKey.TaskReturnStoolSample, test_config_id: change.id };
  await store.dispatch(submitParticipantEvent(sample));
  await control({ time: new Date(Date.now() + 40 * DAY_MS).toISOString() });
  const { test_results } = await store.dispatch(getTestingHistory.initiate({ dummyData: false })).unwrap();
  expect(test_results.map(({ test_config_id }) => test_config_id)).toEqual([
    undefined,
    retest?.test_config_id,
  ]);
  const [first, second] = test_results.map(({ results }) => results);
  expect(second).toMatchObject({ glucose: first?.glucose, microbiome: { score: expect.anything() } });
});

test('test cycles are sorted by number, and foods by score', () => {
  const cycle = (testing_cycle: number) => ({ testing_cycle, tested_at: '', results: {} });
  const { test_results } = transformTestingHistory({ test_results: [cycle(2), cycle(1)] });
  expect(test_results.map(({ testing_cycle }) => testing_cycle)).toEqual([1, 2]);
  expect(transformTestingHistory({}).test_results).toEqual([]);
  const microbiome = { good_gut_bugs: null } as unknown as MicrobiomeResult;
  const [incomplete] = transformTestingHistory({
    test_results: [{ ...cycle(1), results: { microbiome } }],
  }).test_results;
  expect(incomplete?.results.microbiome).toMatchObject({ good_gut_bugs: [], boosters: [] });

  const foods = [
    { id: 'a', name: 'A', score: 40 },
    { id: 'b', name: 'B' },
    { id: 'c', name: 'C', score: 75 },
  ];
  const sorted = transformBoostersAndSuppressors({ gut_boosters: foods, gut_suppressors: [] });
  expect(sorted.gut_boosters.map(({ id }) => id)).toEqual(['c', 'a', 'b']);
});
