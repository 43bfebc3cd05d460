import { healthStore } from '~/platform/health-store';
import type {
  HealthRecords,
  HealthRecordType,
  SleepSessionRecord,
  StepsRecord,
} from '~/platform/health-store/types';
import type { SaveWearableDataRequest } from '~/services/wearables/endpoints';

interface Span {
  startTime: string;
  endTime: string;
}

/** Reads the phone's health data. Only this service uses `healthStore`. */
export const healthConnectService = {
  getAvailabilityStatus: () => healthStore.isAvailable(),

  getPermissionsGranted: () =>
    orRaise('Failed to get permissions granted for Health Connect', async () => {
      const granted = await healthStore.getGranted();
      return {
        hasSleepPermission: granted.includes('SleepSession'),
        hasStepCountPermission: granted.includes('Steps'),
      };
    }),

  authorize: (types: readonly HealthRecordType[] = ['SleepSession', 'Steps']) =>
    orRaise('Error requesting permissions for Health Connect', () => healthStore.requestAccess(types)),

  getSleepSession: (span: Span) =>
    orRaise('Error fetching sleep analysis data from Health Connect', () => readAll('SleepSession', span)),

  getStepCount: (span: Span) =>
    orRaise('Error fetching step count data from Health Connect', () => readAll('Steps', span)),
};

async function orRaise<Result>(message: string, read: () => Promise<Result>): Promise<Result> {
  try {
    return await read();
  } catch (cause) {
    throw new Error(message, { cause });
  }
}

async function readAll<Type extends HealthRecordType>(
  type: Type,
  span: Span,
): Promise<HealthRecords[Type][]> {
  const all: HealthRecords[Type][] = [];
  let pageToken: string | undefined;
  do {
    const page = await healthStore.readRecords(type, span, pageToken);
    all.push(...page.records);
    pageToken = page.pageToken;
  } while (pageToken);
  return all;
}

const providerOf = (record: SleepSessionRecord | StepsRecord | undefined) =>
  record?.metadata?.device?.manufacturer ?? 'phone';

/** Returns one record with the sum of all steps, or an empty list if there are no records. */
export function transformHealthConnectStepsData(
  records: readonly StepsRecord[],
): SaveWearableDataRequest['activity_data'] {
  if (records.length === 0) return [];
  const steps = records.reduce((sum, { count }) => sum + count, 0);
  return [{ steps, provider_platform: providerOf(records[0]) }];
}

/** Names of the health store's sleep stages, by number. Other stages aren't counted. */
const stageNames: Readonly<Record<number, 'awake' | 'deep' | 'light' | 'rem'>> = {
  1: 'awake',
  2: 'light',
  3: 'awake',
  4: 'light',
  5: 'deep',
  6: 'rem',
  7: 'awake',
};

const secondsOf = ({ startTime, endTime }: Span) =>
  Math.floor((Date.parse(endTime) - Date.parse(startTime)) / 1000);

/** Combines all sleep sessions into one, from the first bedtime to the last waking, including the gaps. */
export function transformHealthConnectSleepSessionData(
  records: readonly SleepSessionRecord[],
): SaveWearableDataRequest['sleep_data'] {
  if (records.length === 0) return undefined;
  const bedtime_start = new Date(
    Math.min(...records.map(({ startTime }) => Date.parse(startTime))),
  ).toISOString();
  const bedtime_stop = new Date(Math.max(...records.map(({ endTime }) => Date.parse(endTime)))).toISOString();
  const sums = { awake: 0, deep: 0, light: 0, rem: 0 };
  for (const stage of records.flatMap(({ stages = [] }) => stages)) {
    const name = stageNames[stage.stage];
    if (name) sums[name] += secondsOf(stage);
  }
  return {
    bedtime_start,
    bedtime_stop,
    duration: secondsOf({ startTime: bedtime_start, endTime: bedtime_stop }),
    ...sums,
    provider_platform: providerOf(records[0]),
  };
}
