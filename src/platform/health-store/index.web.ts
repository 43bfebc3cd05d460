import { addDays, addMinutes, startOfDay } from 'date-fns';

import { showAlert } from '~/platform/dialogs';
import { storage } from '~/platform/storage';

import type { HealthRecords, HealthRecordType, HealthStore } from './types';

/** Storage key of the permissions that the member has granted. They remain after a log-out, as on a phone. */
const GRANTED = 'health-store:granted';
const PAGE_SIZE = 10;

/**
 * Returns sample data, because browsers have no health store: two nights, a nap, and hourly steps for
 * yesterday and today.
 */
export const healthStore: HealthStore = {
  isAvailable: async () => true,
  getGranted: async () => JSON.parse((await storage.getItem(GRANTED)) ?? '[]') as HealthRecordType[],
  requestAccess: (types) =>
    new Promise((resolve) => {
      const decide = (granted: readonly HealthRecordType[]) => () =>
        void storage.setItem(GRANTED, JSON.stringify(granted)).then(resolve);
      showAlert({
        title: 'Allow KIV to read your health data?',
        message: 'Browsers have no health data, so KIV will use sample data.',
        isCancelable: false,
        buttons: [
          { text: 'Allow all', onPress: decide(types) },
          { text: 'Steps only', onPress: decide(types.filter((type) => type === 'Steps')) },
          { text: 'Don’t allow', onPress: decide([]) },
        ],
      });
    }),
  async readRecords(type, { startTime, endTime }, pageToken = '0') {
    const from = Number(pageToken);
    const found = samples[type]().filter(
      (record) => record.startTime < endTime && record.endTime > startTime,
    );
    const next = from + PAGE_SIZE;
    return {
      records: found.slice(from, next),
      pageToken: next < found.length ? String(next) : undefined,
    };
  },
};

/** `from` and `to` are minutes after last midnight. Negative values are before it. */
const span = (from: number, to: number) => ({
  startTime: addMinutes(startOfDay(new Date()), from).toISOString(),
  endTime: addMinutes(startOfDay(new Date()), to).toISOString(),
});
const watch = { metadata: { device: { manufacturer: 'Sample watch' } } };
const DAY = 24 * 60;

function night(bedtime: number) {
  const stage = (from: number, to: number, kind: number) => ({
    ...span(bedtime + from, bedtime + to),
    stage: kind,
  });
  return {
    ...span(bedtime, bedtime + 450),
    ...watch,
    stages: [stage(0, 20, 1), stage(20, 200, 4), stage(200, 300, 5), stage(300, 390, 6), stage(390, 450, 4)],
  };
}

const samples: { [Type in HealthRecordType]: () => HealthRecords[Type][] } = {
  SleepSession: () => [night(-DAY - 60), { ...span(-DAY + 840, -DAY + 865), ...watch }, night(-60)],
  Steps: () =>
    [addDays(new Date(), -1), new Date()].flatMap((_, day) =>
      Array.from({ length: 14 }, (__, hour) => ({
        ...span((day - 1) * DAY + (7 + hour) * 60, (day - 1) * DAY + (8 + hour) * 60),
        ...watch,
        count: 450 + 37 * hour,
      })).filter(({ startTime }) => startTime < new Date().toISOString()),
    ),
};
