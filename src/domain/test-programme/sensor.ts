import { addHours } from 'date-fns';

import type { ParticipantEvent } from './participant-events';

/** A new blood-sugar sensor calibrates that long; its first test and the first set breakfast wait for it. */
export const minimumHoursAfterSensorApplied = 6;

export const getSensorReadyTime = (sensorApplied: ParticipantEvent): Date =>
  addHours(sensorApplied.measured_at, minimumHoursAfterSensorApplied);
