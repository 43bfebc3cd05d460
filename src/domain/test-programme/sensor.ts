import { addHours, isAfter, isFuture, setHours, startOfDay } from 'date-fns';

import { findBlockAndDay, type ProgrammeDates } from './block-days';
import { ContentBlock } from './content-blocks';
import { ParticipantEventKey } from './participant-event-keys';
import { findEvent, type ParticipantEvent } from './participant-events';

/** A new blood-sugar sensor calibrates that long; its first test and the first set breakfast wait for it. */
export const minimumHoursAfterSensorApplied = 6;

export const getSensorReadyTime = (sensorApplied: ParticipantEvent): Date =>
  addHours(sensorApplied.measured_at, minimumHoursAfterSensorApplied);

/** When the sensor that the member has put on will be ready, or was. */
export function findSensorReadyTime(events: readonly ParticipantEvent[]): Date | undefined {
  const sensorApplied = findEvent(events, ParticipantEventKey.TaskApplyBloodSugarSensor);
  return sensorApplied && getSensorReadyTime(sensorApplied);
}

/** Nobody should wait longer for the first food of a day. */
const LATEST_BREAKFAST_HOUR = 14;

/** Whether the test breakfast can't wait for the sensor on that day. */
export const isReadyTooLate = (sensorReadyAt: Date, day = new Date()): boolean =>
  isAfter(sensorReadyAt, setHours(startOfDay(day), LATEST_BREAKFAST_HOUR));

/**
 * When a sensor that holds up the test day will be ready; nothing once it is, unless that is too late for the day. One put
 * on the day before has the night.
 */
export function findCalibrationEnd(programme: ProgrammeDates): Date | undefined {
  const readyTime = findSensorReadyTime(programme.events);
  const { contentBlock, dayInBlock } = findBlockAndDay(programme);
  if (!readyTime || contentBlock !== ContentBlock.TestDay || dayInBlock !== 1) return undefined;
  return isFuture(readyTime) || isReadyTooLate(readyTime) ? readyTime : undefined;
}

/** Whether today's test needs another day, as its breakfast can't wait for the sensor. */
export function isTestPutOff(programme: ProgrammeDates): boolean {
  const calibrationEnd = findCalibrationEnd(programme);
  return calibrationEnd !== undefined && isReadyTooLate(calibrationEnd);
}
