import { addDays, addHours, isAfter, max, set, startOfDay } from 'date-fns';

import { findBlockAndDay, type ProgrammeDates } from './block-days';
import { ContentBlock } from './content-blocks';
import { ParticipantEventKey } from './participant-event-keys';
import { findEvent, type ParticipantEvent } from './participant-events';

/** A new blood-sugar sensor calibrates that long; its first test and the first set breakfast wait for it. */
export const minimumHoursAfterSensorApplied = 6;

export const getSensorReadyTime = (sensorApplied: ParticipantEvent): Date =>
  addHours(sensorApplied.measured_at, minimumHoursAfterSensorApplied);

/** Nobody should wait longer for the first food of a day. */
const LATEST_BREAKFAST = { hours: 14, minutes: 0 };

/** The test breakfast waits for a sensor that is put on late: until the next morning, if the fast would get too long. */
export function getBreakfastDay(testDay: Date, sensorReadyAt: Date | null | undefined): Date {
  if (!sensorReadyAt) return testDay;
  const readyDay = startOfDay(sensorReadyAt);
  const isTooLate = isAfter(sensorReadyAt, set(readyDay, LATEST_BREAKFAST));
  return max([testDay, isTooLate ? addDays(readyDay, 1) : readyDay]);
}

/** When a sensor that holds up the test day will be ready; nothing once it is. One put on the day before has the night. */
export function findCalibrationEnd(programme: ProgrammeDates, now = new Date()): Date | undefined {
  const sensorApplied = findEvent(programme.events, ParticipantEventKey.TaskApplyBloodSugarSensor);
  const { contentBlock, dayInBlock } = findBlockAndDay(programme, now);
  if (!sensorApplied || contentBlock !== ContentBlock.TestDay || dayInBlock !== 1) return undefined;
  const readyTime = getSensorReadyTime(sensorApplied);
  return isAfter(readyTime, now) ? readyTime : undefined;
}
