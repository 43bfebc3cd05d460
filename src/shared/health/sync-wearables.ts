import { addHours, endOfDay, isSameDay, startOfDay, subDays } from 'date-fns';

import type { SleepSessionRecord, StepsRecord } from '~/platform/health-store/types';
import { wearablesEndpoints, type SaveWearableDataRequest } from '~/services/wearables/endpoints';
import { setLastSyncedWearableDataDate } from '~/store/slices/core-loop';
import type { AppThunk } from '~/store/store';
import { getLocalDateFromDate } from '~/utils/dates';
import { getTimeZone } from '~/utils/time-zone';

import {
  healthConnectService,
  transformHealthConnectSleepSessionData,
  transformHealthConnectStepsData,
} from './health-connect';

const { saveWearableData } = wearablesEndpoints.endpoints;

/** Sends yesterday's steps and last night's sleep to the wearables service, even if there are none. */
export const syncWearables =
  ({ forceRefresh = false } = {}): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const today = startOfDay(new Date());
    const yesterday = subDays(today, 1);
    const saveWearableDataRequest: SaveWearableDataRequest = {
      user_time_zone: getTimeZone() || 'UTC',
      calendar_date: getLocalDateFromDate(yesterday),
      os_platform: 'android',
      ...(await readHealthData(yesterday, today)),
    };
    const request = saveWearableData.initiate({ saveWearableDataRequest, forceRefresh }, { track: false });
    const { error } = await dispatch(request);
    if (error) throw new Error('Error saving wearable data', { cause: error });
    dispatch(setLastSyncedWearableDataDate(yesterday.toISOString()));
  };

async function readHealthData(yesterday: Date, today: Date) {
  const span = { startTime: yesterday.toISOString(), endTime: endOfDay(today).toISOString() };
  const isAvailable = await healthConnectService.getAvailabilityStatus();
  const granted = isAvailable ? await healthConnectService.getPermissionsGranted() : undefined;
  const steps = granted?.hasStepCountPermission ? await healthConnectService.getStepCount(span) : [];
  const sleep = granted?.hasSleepPermission ? await healthConnectService.getSleepSession(span) : [];

  const night = { from: addHours(yesterday, 18), to: addHours(today, 12) };
  const sleepLastNight = sleep.filter(({ startTime }) => {
    const bedtime = new Date(startTime);
    return bedtime >= night.from && bedtime < night.to;
  });
  const [sleep_data] = bySource(sleepLastNight)
    .flatMap((records) => transformHealthConnectSleepSessionData(records) ?? [])
    .sort((one, other) => asleep(other) - asleep(one) || other.duration - one.duration);
  const stepsYesterday = steps.filter(({ startTime }) => isSameDay(new Date(startTime), yesterday));
  const [activity] = bySource(stepsYesterday)
    .flatMap(transformHealthConnectStepsData)
    .sort((one, other) => other.steps - one.steps);
  return {
    activity_data: activity ? [activity] : [],
    raw_sdk_activity_data: steps,
    ...(sleep_data && { sleep_data, raw_sdk_sleep_data: sleep }),
  };
}

/**
 * Groups the records by source. A phone and a watch may both record the same day, and only one of them must
 * count.
 */
function bySource<Record extends StepsRecord | SleepSessionRecord>(records: Record[]): Record[][] {
  const sourceOf = ({ metadata }: Record) => metadata?.dataOrigin;
  return [...new Set(records.map(sourceOf))].map((source) =>
    records.filter((record) => sourceOf(record) === source),
  );
}

/** In seconds. 0 if the source doesn't record sleep stages. */
const asleep = ({ light, deep, rem }: NonNullable<SaveWearableDataRequest['sleep_data']>) =>
  light + deep + rem;
