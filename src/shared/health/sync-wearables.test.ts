import { addHours, startOfDay, subDays, subHours } from 'date-fns';
import { startBackend } from 'test/backend';

import { healthStore } from '~/platform/health-store';
import type { HealthRecordType } from '~/platform/health-store/types';
import { selectLastSyncedWearableDataDate } from '~/store/slices/core-loop';
import { getLocalDateFromDate } from '~/utils/dates';

import { transformHealthConnectSleepSessionData, transformHealthConnectStepsData } from './health-connect';
import { syncWearables } from './sync-wearables';

const yesterday = startOfDay(subDays(new Date(), 1));

/**
 * Signs in a member whose phone grants these permissions. Returns functions to sync and to read the last
 * request.
 */
async function openPhone(granted: HealthRecordType[]) {
  jest.spyOn(healthStore, 'getGranted').mockResolvedValue(granted);
  const { store, control } = await startBackend('fiona');
  const answer = globalThis.fetch;
  let lastRequest: Request | undefined;
  globalThis.fetch = (request) => {
    lastRequest = (request as Request).clone();
    return answer(request);
  };
  return {
    control,
    sync: () => store.dispatch(syncWearables()),
    lastSynced: () => selectLastSyncedWearableDataDate(store.getState()),
    readSent: async () => (await lastRequest!.json()) as Record<string, unknown>,
  };
}

test('only yesterday’s steps and last night’s sleep are sent as the day’s data', async () => {
  const { sync, readSent, lastSynced } = await openPhone(['SleepSession', 'Steps']);
  await sync();
  const request = await readSent();
  expect(request).toMatchObject({
    calendar_date: getLocalDateFromDate(yesterday),
    activity_data: [{ steps: 9667, provider_platform: 'Sample watch' }],
    sleep_data: { bedtime_start: subHours(startOfDay(new Date()), 1).toISOString(), duration: 450 * 60 },
  });
  // The raw list also contains a nap.
  expect((request.raw_sdk_sleep_data as unknown[]).length).toBeGreaterThan(1);
  expect(lastSynced()).toBe(yesterday.toISOString());
});

test('steps and sleep that both a phone and a watch have recorded are counted once', async () => {
  const hour = (hours: number) => addHours(yesterday, hours).toISOString();
  const from = (dataOrigin: string, start: number, end = start + 1) => ({
    startTime: hour(start),
    endTime: hour(end),
    metadata: { dataOrigin },
  });
  const light = (start: number, end: number) => ({ startTime: hour(start), endTime: hour(end), stage: 4 });
  const records = {
    Steps: [
      { ...from('phone', 9), count: 900 },
      { ...from('watch', 9), count: 1000 },
      { ...from('phone', 17), count: 4000 },
      { ...from('watch', 17), count: 4200 },
    ],
    SleepSession: [
      { ...from('bedtime', 22, 32) },
      { ...from('phone', 23, 31), stages: [light(23, 30)] },
      { ...from('watch', 23, 27), stages: [light(23, 27)] },
      { ...from('watch', 27, 31), stages: [light(27, 31)] },
    ],
  };
  const { sync, readSent } = await openPhone(['SleepSession', 'Steps']);
  const reading = jest
    .spyOn(healthStore, 'readRecords')
    .mockImplementation(async (type) => ({ records: records[type] as never }));
  await sync();
  expect(await readSent()).toMatchObject({
    activity_data: [{ steps: 5200 }],
    sleep_data: { light: 8 * 3600, duration: 8 * 3600 },
  });
  reading.mockRestore();
});

test('without permission the lists are empty, and a failed request doesn’t count as a sync', async () => {
  const { sync, readSent, lastSynced, control } = await openPhone([]);
  await control({ fault: '500', path: 'wearable', times: 1 });
  await expect(sync()).rejects.toThrow('Error saving wearable data');
  expect(lastSynced()).toBeUndefined();
  await sync();
  const request = await readSent();
  expect(request).toMatchObject({ activity_data: [], raw_sdk_activity_data: [] });
  expect(request).not.toHaveProperty('sleep_data');
  expect(lastSynced()).toBe(yesterday.toISOString());
});

test('two sleep sessions are combined into one night, with a total for each stage', () => {
  const at = (time: string) => `2027-03-0${time}:00.000Z`;
  const stage = (from: string, to: string, kind: number) => ({
    startTime: at(from),
    endTime: at(to),
    stage: kind,
  });
  const night = [
    {
      startTime: at('1T22:00'),
      endTime: at('2T02:00'),
      stages: [
        stage('1T22:00', '1T22:10', 1),
        stage('1T22:10', '1T23:10', 4),
        stage('1T23:10', '1T23:40', 0),
      ],
    },
    { startTime: at('2T03:00'), endTime: at('2T07:00'), stages: [stage('2T03:00', '2T04:00', 5)] },
  ];
  expect(transformHealthConnectSleepSessionData(night)).toEqual({
    bedtime_start: at('1T22:00'),
    bedtime_stop: at('2T07:00'),
    duration: 9 * 3600,
    awake: 600,
    light: 3600,
    deep: 3600,
    rem: 0,
    provider_platform: 'phone',
  });
  expect(transformHealthConnectSleepSessionData([])).toBeUndefined();
  expect(transformHealthConnectStepsData([])).toEqual([]);
});
