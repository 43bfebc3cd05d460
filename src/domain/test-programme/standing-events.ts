import { isBefore, isSameDay, startOfDay } from 'date-fns';

import { ParticipantEventKey } from './participant-event-keys';
import { findEvent, type ParticipantEvent } from './participant-events';
import { getDayNumber } from './programme-days';
import type { MemberProgramme } from './tasks-of-day';

const {
  RetestLogYourMeals,
  TaskApplyBloodSugarSensor,
  TaskCheckBloodSugarSensor,
  TaskFastBeforeBloodTestResearch,
  TaskHydrateBeforeTestDay,
  TaskPrepareForBloodTestTasso,
  TaskReturnBloodSample,
  TaskSelectStartDate,
  TaskTestBloodSugarSensor,
} = ParticipantEventKey;

const checksOfSensor: readonly string[] = [TaskCheckBloodSugarSensor, TaskTestBloodSugarSensor];

/**
 * What is of use on its own day of a test alone, the test day being day 1: nobody has fasted for a test that was moved
 * since.
 */
const daysOfPreparations: Readonly<Record<string, number>> = {
  DEFROST_MEAL: -1,
  [TaskHydrateBeforeTestDay]: -1,
  [TaskPrepareForBloodTestTasso]: 1,
  [RetestLogYourMeals]: 1,
  [TaskFastBeforeBloodTestResearch]: 3,
};

/** Of all that the member did, what still counts on that day, after a test was moved or another sensor put on. */
export function getStandingEvents(programme: MemberProgramme, date: Date): ParticipantEvent[] {
  const { events, studyStart } = programme;
  const retest = programme.findTests(date).activeTestConfig;
  const sensorApplied = findEvent(events, TaskApplyBloodSugarSensor);

  function isOvertaken({ event_type, measured_at, test_configuration_id }: ParticipantEvent): boolean {
    if (checksOfSensor.includes(event_type))
      return sensorApplied !== undefined && isBefore(measured_at, startOfDay(sensorApplied.measured_at));
    // Blood that was sent off before the test was of another one. Whoever has flown west since did it a day earlier.
    const day = event_type === TaskReturnBloodSample ? -1 : daysOfPreparations[event_type];
    const start = test_configuration_id === retest?.test_config_id ? retest.startDate : studyStart;
    return day !== undefined && start !== null && getDayNumber(start, new Date(measured_at)) < day;
  }
  return events.filter(
    (event) =>
      (event.event_type !== TaskSelectStartDate || studyStart !== null) &&
      (!isOvertaken(event) || isSameDay(event.measured_at, date)),
  );
}
