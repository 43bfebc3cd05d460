import { addHours, differenceInMinutes, endOfDay, isSameDay, startOfDay, subDays } from 'date-fns';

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

/** Sends yesterday's steps, and the sleep that followed them, to the wearables service: also when there are none. */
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

  const noon = addHours(yesterday, 12);
  const night = findNight(
    sleep.filter(({ endTime }) => new Date(endTime) > noon),
    { noon, midnight: today },
  );
  // Who only knows how long the member lay still knows less.
  const [sleep_data] = bySource(night)
    .flatMap((told) => transformHealthConnectSleepSessionData(told) ?? [])
    .sort((one, other) => asleepIn(other) - asleepIn(one) || other.duration - one.duration);
  const stepsYesterday = steps.filter(({ startTime }) => isSameDay(new Date(startTime), yesterday));
  return {
    activity_data: bySource(stepsYesterday)
      .flatMap(transformHealthConnectStepsData)
      .sort((one, other) => other.steps - one.steps)
      .slice(0, 1),
    raw_sdk_activity_data: steps,
    ...(sleep_data && { sleep_data, raw_sdk_sleep_data: sleep }),
  };
}

const asleepIn = ({ deep, light, rem }: { deep: number; light: number; rem: number }) => deep + light + rem;

/** A phone and a watch both tell of the same steps and nights, each through an app of its own: only one of them counts. */
function bySource<Told extends StepsRecord | SleepSessionRecord>(records: readonly Told[]): Told[][] {
  const sourceOf = ({ metadata }: Told) => metadata?.dataOrigin;
  const sources = [...new Set(records.map(sourceOf))];
  return sources.map((source) => records.filter((record) => sourceOf(record) === source));
}

/** Whoever lies awake for longer than that has got up: what follows is another sleep, or a nap. */
const AWAKE_MINUTES = 120;

/** Shorter ones are naps. */
const LEAST_NIGHT_MINUTES = 180;

/**
 * Some sleep by day: the longest sleep is the night, whenever it began. One that began before noon may be a lie-in of the
 * night before: it only counts where no other night followed.
 */
function findNight(
  sessions: readonly SleepSessionRecord[],
  { noon, midnight }: { noon: Date; midnight: Date },
): SleepSessionRecord[] {
  const sleeps: SleepSessionRecord[][] = [];
  const inOrder = [...sessions].sort((one, other) => one.startTime.localeCompare(other.startTime));
  for (const session of inOrder) {
    const sleep = sleeps.at(-1);
    const before = sleep?.at(-1);
    if (before && differenceInMinutes(session.startTime, before.endTime) < AWAKE_MINUTES)
      sleep?.push(session);
    else sleeps.push([session]);
  }
  const minutesOf = (sleep: readonly SleepSessionRecord[]) =>
    sleep.reduce((sum, { startTime, endTime }) => sum + differenceInMinutes(endTime, startTime), 0);
  const isShort = (sleep: readonly SleepSessionRecord[]) => minutesOf(sleep) < LEAST_NIGHT_MINUTES;
  const byLength = sleeps.sort((one, other) => minutesOf(other) - minutesOf(one));
  const followed = byLength.find((sleep) => new Date(sleep[0]!.startTime) > noon && !isShort(sleep));
  // Until then, a short sleep was no more than a nap.
  const hasNightBegun = sessions.some(({ endTime }) => new Date(endTime) > midnight);
  return followed ?? byLength.find((sleep) => hasNightBegun || !isShort(sleep)) ?? [];
}
