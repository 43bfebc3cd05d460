import { isSameDay, max, set } from 'date-fns';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';

import { remindAt, remindOfEach } from './remind';
import { getReminderContent, type ReminderKey } from './reminder-content';

const { TaskApplyBloodSugarSensor, TaskDoGutHealthTest, TaskTestBloodSugarSensor } = ParticipantEventKey;

const kinds: Readonly<Record<string, { content: ReminderKey; hours: readonly number[] }>> = {
  [TaskApplyBloodSugarSensor]: { content: 'apply-sensor', hours: [12, 20] },
  [TaskDoGutHealthTest]: { content: 'gut-health-test', hours: [20] },
  [TaskTestBloodSugarSensor]: { content: 'test-sensor', hours: [9] },
};

/**
 * Hour of the last reminder to apply the sensor. If the member applies it after 8:00 on the test day, it is
 * ready too late for the test breakfast.
 */
const LAST_HOUR_FOR_SENSOR = 7;

/** Returns reminders for some of the tasks that aren't done yet, at fixed times of their days. */
export const calculateTaskAbsoluteReminderInputs = (
  days: readonly (readonly [startOfDay: Date, incompleteKeys: readonly string[]])[],
  /** Missing while no blood-sugar sensor is on. */
  sensorReadyAt?: Date,
) =>
  remindOfEach(days, ([day, keys]) =>
    keys.flatMap((key) => {
      // A sensor can only be tested once it is on.
      const isNotOn = key === TaskTestBloodSugarSensor && !sensorReadyAt;
      const event_key = isNotOn ? TaskApplyBloodSugarSensor : key;
      const content = kinds[event_key]?.content;
      if (!content) return [];
      const place = { path: 'open-timeline-task', event_key } as const;
      const hours = isNotOn ? [LAST_HOUR_FOR_SENSOR] : (kinds[key]?.hours ?? []);
      return hours.map((hour) => {
        const time = set(day, { hours: hour, minutes: 0 });
        const waits =
          event_key === TaskTestBloodSugarSensor && sensorReadyAt && isSameDay(sensorReadyAt, day);
        return remindAt(waits ? max([time, sensorReadyAt]) : time, getReminderContent(content), place);
      });
    }),
  );
