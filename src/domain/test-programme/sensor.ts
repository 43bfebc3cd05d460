import { addHours } from 'date-fns';

import { ParticipantEventKey } from './participant-event-keys';
import { findEvent, type ParticipantEvent } from './participant-events';

/** A new blood-sugar sensor calibrates that long; its first test and the first set breakfast wait for it. */
export const minimumHoursAfterSensorApplied = 6;

/** When the sensor that the member has put on will be ready, or was. */
export function findSensorReadyTime(events: readonly ParticipantEvent[]): Date | undefined {
  const sensorApplied = findEvent(events, ParticipantEventKey.TaskApplyBloodSugarSensor);
  return sensorApplied && addHours(sensorApplied.measured_at, minimumHoursAfterSensorApplied);
}
