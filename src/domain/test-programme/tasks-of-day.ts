import { endOfDay, isBefore, isWithinInterval, startOfDay, subDays } from 'date-fns';

import { findBlockAndDay, type BlockAndDay, type ProgrammeDates } from './block-days';
import { ContentBlock, contentBlockMinSizeInDays } from './content-blocks';
import { getTaskOverdueRule } from './overdue-rules';
import { ParticipantEventKey } from './participant-event-keys';
import { findEvent, getEventsOfDay, type ParticipantEvent } from './participant-events';
import { calculateRetestTasks, type TestsOfDay } from './retests';
import { getStandingEvents } from './standing-events';
import { isTaskDone } from './task-completion';
import { filterHowToTestMealsTask, type TimelineSchedule } from './timeline';

/** All that the tasks of a member follow from. */
export interface MemberProgramme extends ProgrammeDates {
  schedule?: TimelineSchedule;
  /** Of today, if no day is given. */
  findTests: (day?: Date) => TestsOfDay;
}

const {
  LogGutTransitTime,
  TaskApplyBloodSugarSensor,
  TaskReflectBiology,
  TaskRemoveBloodSugarSensor,
  TaskSelectStartDate,
} = ParticipantEventKey;

const isBeforeStart = (dayInBlock: number | null): boolean => dayInBlock === null || dayInBlock < 0;

/** Before a block begins, all that was done for its start; afterwards what was done on the day itself. */
function getCompleteTaskKeys(
  { events, schedule, studyStart }: MemberProgramme,
  date: Date,
  { contentBlock, dayInBlock }: BlockAndDay,
  standing: readonly ParticipantEvent[],
): string[] {
  const isInPlace = (key: string) =>
    schedule?.byKey[key]?.some(
      ([block, day]) => block === contentBlock && (day === 'setup' || day === dayInBlock),
    ) ?? false;
  const done = isBeforeStart(dayInBlock)
    ? standing.filter((event) => isInPlace(event.event_type))
    : getEventsOfDay(events, date);
  return done
    .map((event) => event.event_type)
    .filter((key) => key !== TaskSelectStartDate || studyStart !== null);
}

/** Some sensors come off on the day after the last one of "102": it is the first one of "103". */
const getTasksPastLastDay = (schedule: TimelineSchedule, { contentBlock, dayInBlock }: BlockAndDay) =>
  contentBlock === ContentBlock.OneOThree && dayInBlock !== null
    ? schedule.byBlockDay['102'][contentBlockMinSizeInDays(ContentBlock.OneOTwo) + dayInBlock]
    : undefined;

/** What the programme has for a day, whether it is done or not. */
export function getScheduledTaskKeys(schedule: TimelineSchedule | undefined, place: BlockAndDay): string[] {
  if (!schedule) return [];
  const { contentBlock, dayInBlock } = place;
  const days = schedule.byBlockDay[contentBlock];
  return [
    isBeforeStart(dayInBlock) ? days.setup : undefined,
    dayInBlock === null ? undefined : days[dayInBlock],
    getTasksPastLastDay(schedule, place),
    isBeforeStart(dayInBlock) ? undefined : days.everyDay,
  ].flatMap((keys) => keys ?? []);
}

/** What the member did in the programme on that day, and what that day still asks of them. */
export function getTaskKeysOnDate(programme: MemberProgramme, date: Date, today = new Date()) {
  const { events, schedule, studyStart } = programme;
  const place = findBlockAndDay(programme, date);
  const tests = programme.findTests(date);
  const standing = getStandingEvents(programme, date);
  const complete = getCompleteTaskKeys(programme, date, place, standing);

  const isPast = isBefore(date, startOfDay(new Date()));
  const reflectionDays = { start: startOfDay(subDays(today, 1)), end: endOfDay(today) };
  function isOpen(key: string): boolean {
    // It has a panel of its own.
    if (key === LogGutTransitTime) return false;
    if (key === TaskReflectBiology && !isWithinInterval(date, reflectionDays)) return false;
    // What is overdue stands on today's list.
    if (isPast && getTaskOverdueRule(key)) return false;
    if (key === TaskSelectStartDate) return studyStart === null;
    // By its day, whoever put none on has none to take off.
    if (key === TaskRemoveBloodSugarSensor && date <= today && !findEvent(events, TaskApplyBloodSugarSensor))
      return false;
    return !isTaskDone(key, standing, date, tests.activeTestConfig?.test_config_id);
  }

  const incomplete = [...getScheduledTaskKeys(schedule, place), ...calculateRetestTasks(date, events, tests)]
    .filter((key) => !complete.includes(key))
    .filter(isOpen)
    .filter(filterHowToTestMealsTask);
  return { complete, incomplete };
}
