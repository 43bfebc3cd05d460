import { addHours } from 'date-fns';

import { ParticipantEventKey } from './participant-event-keys';
import { findEvent, type ParticipantEvent } from './participant-events';

/**
 * Hours that a new blood-sugar sensor needs to calibrate. Its first test and the first set breakfast have to
 * wait.
 */
export const minimumHoursAfterSensorApplied = 6;

/**
 * Returns the time at which the sensor is ready, which may be in the past. Returns `undefined` if no sensor
 * has been applied.
 */
export function findSensorReadyTime(events: readonly ParticipantEvent[]): Date | undefined {
  const sensorApplied = findEvent(events, ParticipantEventKey.TaskApplyBloodSugarSensor);
  return sensorApplied && addHours(sensorApplied.measured_at, minimumHoursAfterSensorApplied);
}
