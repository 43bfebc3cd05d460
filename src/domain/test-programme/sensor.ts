import { addHours, isAfter } from 'date-fns';

import { findBlockAndDay, type ProgrammeDates } from './block-days';
import { ContentBlock } from './content-blocks';
import { ParticipantEventKey } from './participant-event-keys';
import { findEvent, type ParticipantEvent } from './participant-events';

/** A new blood-sugar sensor calibrates that long; its first test and the first set breakfast wait for it. */
export const minimumHoursAfterSensorApplied = 6;

export const getSensorReadyTime = (sensorApplied: ParticipantEvent): Date =>
  addHours(sensorApplied.measured_at, minimumHoursAfterSensorApplied);

/** When the sensor that was put on for the test day will be ready; nothing once it is. */
export function findCalibrationEnd(programme: ProgrammeDates, now = new Date()): Date | undefined {
  const sensorApplied = findEvent(programme.events, ParticipantEventKey.TaskApplyBloodSugarSensor);
  if (!sensorApplied || findBlockAndDay(programme, now).contentBlock !== ContentBlock.TestDay)
    return undefined;
  const readyTime = getSensorReadyTime(sensorApplied);
  return isAfter(readyTime, now) ? readyTime : undefined;
}
