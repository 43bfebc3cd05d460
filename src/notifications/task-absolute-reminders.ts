import { set } from 'date-fns';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';

import { remindAt, remindOfEach } from './remind';
import { getReminderContent, type ReminderKey } from './reminder-content';

const { TaskApplyBloodSugarSensor, TaskDoGutHealthTest, TaskTestBloodSugarSensor } = ParticipantEventKey;

const kinds: Readonly<Record<string, { content: ReminderKey; hours: readonly number[] }>> = {
  [TaskApplyBloodSugarSensor]: { content: 'apply-sensor', hours: [12, 20] },
  [TaskDoGutHealthTest]: { content: 'gut-health-test', hours: [20] },
  [TaskTestBloodSugarSensor]: { content: 'test-sensor', hours: [9] },
};

/** At fixed times of the days on which certain tasks are to be done. */
export const calculateTaskAbsoluteReminderInputs = (
  days: readonly (readonly [startOfDay: Date, incompleteKeys: readonly string[]])[],
) =>
  remindOfEach(days, ([day, keys]) =>
    keys.flatMap((event_key) => {
      const { content, hours = [] } = kinds[event_key] ?? {};
      if (!content) return [];
      const place = { path: 'open-timeline-task', event_key } as const;
      return hours.map((hour) =>
        remindAt(set(day, { hours: hour, minutes: 0 }), getReminderContent(content), place),
      );
    }),
  );
