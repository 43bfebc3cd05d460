import { addHours } from 'date-fns';

import type { ParticipantEvent } from '~/domain/test-programme/participant-events';
import { newDateWithArgs } from '~/utils/dates';

import { remindAt, remindOfEach } from './remind';
import { getReminderContent } from './reminder-content';

/** A Libre 3 shows its first value an hour after it was put on. */
export const calculateCheckLibre3SensorReminderInputs = (
  hasLibre3: boolean,
  sensorApplied: ParticipantEvent | undefined,
) =>
  remindOfEach(hasLibre3 && sensorApplied ? [sensorApplied] : [], ({ created_at }) => [
    remindAt(addHours(newDateWithArgs(created_at), 1), getReminderContent('check-your-sensor'), {
      path: 'open-check-blood-sugar-sensor',
    }),
  ]);
