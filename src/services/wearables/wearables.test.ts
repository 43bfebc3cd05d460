import { startBackend } from 'test/backend';

import { wearablesEndpoints, type SaveWearableDataRequest } from './endpoints';
import { transformGetWearableDataResponse } from './transforms';

const { getLatestWearableRecordDate, getWearableData, saveWearableData } = wearablesEndpoints.endpoints;

test('the sleep and the steps of a day are saved, and returned for the screen', async () => {
  const { store, log } = await startBackend('frank');
  const day = { user_time_zone: 'UTC', calendar_date: '2026-03-04', os_platform: 'android' as const };
  const nothing = { ...day, activity_data: [], raw_sdk_activity_data: [] };
  const night = {
    bedtime_start: '2026-03-03T22:00:00Z',
    bedtime_stop: '2026-03-04T06:30:00Z',
    duration: 30_600,
  };
  const save = (saveWearableDataRequest: SaveWearableDataRequest) =>
    store.dispatch(saveWearableData.initiate({ saveWearableDataRequest })).unwrap();

  const readLatest = () =>
    store.dispatch(getLatestWearableRecordDate.initiate(undefined, { forceRefetch: true })).unwrap();

  // Saving an empty day mustn't delete what another phone has saved.
  await save(nothing);
  expect(await readLatest()).toBeNull();
  await save({
    ...nothing,
    activity_data: [{ steps: 12_345, provider_platform: 'phone' }],
    sleep_data: { ...night, awake: 1800, deep: 7200, light: 14_400, rem: 7200, provider_platform: 'watch' },
  });
  await save(nothing);
  await save({ ...nothing, activity_data: [{ steps: 12_500, provider_platform: 'phone' }] });

  const items = await store.dispatch(getWearableData.initiate({ calendarDate: '2026-03-04' })).unwrap();
  const shown = items.map(({ title, converter, value, sync_source }) => [
    title,
    converter(value),
    sync_source,
  ]);
  expect(shown).toEqual([
    ['Sleep', '8h 0m', 'watch'],
    ['Steps', '12,500', 'phone'],
  ]);
  expect(await readLatest()).toBe('2026-03-04');
  expect(log).toEqual([]);
});

test('a day without sleep and steps shows nothing', () => {
  expect(transformGetWearableDataResponse(undefined)).toEqual([]);
  expect(transformGetWearableDataResponse([{ type: 'FLOORS', value: 3 }])).toEqual([]);
});
