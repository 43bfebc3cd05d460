import { addHours } from 'date-fns';

import type { ParticipantEvent } from '~/domain/test-programme/participant-events';
import { newDateWithArgs } from '~/utils/dates';

import { remindAt, remindOfEach } from './remind';
import { getReminderContent } from './reminder-content';

/**
 * Returns a reminder to check a Libre 3 sensor. The first value appears an hour after the sensor was applied.
 */
export const calculateCheckLibre3SensorReminderInputs = (
  hasLibre3: boolean,
  sensorApplied: ParticipantEvent | undefined,
) =>
  remindOfEach(hasLibre3 && sensorApplied ? [sensorApplied] : [], ({ created_at }) => [
    remindAt(addHours(newDateWithArgs(created_at), 1), getReminderContent('check-your-sensor'), {
      path: 'open-check-blood-sugar-sensor',
    }),
  ]);
