import { isBefore, startOfToday } from 'date-fns';

import { findBlockAndDay, type BlockAndDay, type ProgrammeDates } from './block-days';
import { ContentBlock, contentBlockMinSizeInDays } from './content-blocks';
import { getTaskOverdueRule } from './overdue-rules';
import { ParticipantEventKey } from './participant-event-keys';
import { getEventsOfDay, type ParticipantEvent } from './participant-events';
import { calculateRetestTasks, type TestsOfDay } from './retests';
import { getValidEvents } from './valid-events';
import { isTaskDone } from './task-completion';
import type { TimelineSchedule } from './timeline';

/** The data that decides which tasks a member has. */
export interface MemberProgramme extends ProgrammeDates {
  schedule?: TimelineSchedule;
  /** `day` is today by default. */
  findTests: (day?: Date) => TestsOfDay;
}

const isBeforeStart = (dayInBlock: number | null): boolean => dayInBlock === null || dayInBlock < 0;

/**
 * Returns the tasks that were done on that day. Before a block begins, returns the tasks of its set-up and of
 * that day, no matter when they were done.
 */
function getCompleteTaskKeys(
  { events, schedule }: MemberProgramme,
  date: Date,
  { contentBlock, dayInBlock }: BlockAndDay,
  validEvents: readonly ParticipantEvent[],
): string[] {
  const isInPlace = (key: string) =>
    schedule?.byKey[key]?.some(
      ([block, day]) => block === contentBlock && (day === 'setup' || day === dayInBlock),
    ) ?? false;
  const done = isBeforeStart(dayInBlock)
    ? validEvents.filter((event) => isInPlace(event.event_type))
    : getEventsOfDay(events, date);
  return done.map((event) => event.event_type);
}

/** Some sensors are removed on the day after the last day of "102", which is the first day of "103". */
const getTasksPastLastDay = (schedule: TimelineSchedule, { contentBlock, dayInBlock }: BlockAndDay) =>
  contentBlock === ContentBlock.OneOThree && dayInBlock !== null
    ? schedule.byBlockDay['102'][contentBlockMinSizeInDays(ContentBlock.OneOTwo) + dayInBlock]
    : undefined;

/** Returns the tasks that the programme has for a day, done or not. */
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

/** Keeps the lesson about testing your own meals out of a day's tasks to do. */
export const filterHowToTestMealsTask = (key: string): boolean =>
  key !== ParticipantEventKey.HowToTestYourOwnMealsCPA;

/** Returns the tasks that were done on that day, and those that are still to do. */
export function getTaskKeysOnDate(programme: MemberProgramme, date: Date) {
  const { events, schedule } = programme;
  const place = findBlockAndDay(programme, date);
  const tests = programme.findTests(date);
  const validEvents = getValidEvents(programme, date);
  const complete = getCompleteTaskKeys(programme, date, place, validEvents);

  const isPast = isBefore(date, startOfToday());
  const incomplete = [...getScheduledTaskKeys(schedule, place), ...calculateRetestTasks(date, events, tests)]
    .filter((key) => !complete.includes(key) && filterHowToTestMealsTask(key))
    // Overdue tasks are on today's list.
    .filter((key) => !isPast || !getTaskOverdueRule(key))
    .filter((key) => !isTaskDone(key, validEvents, date, tests.activeTestConfig?.test_config_id));
  return { complete, incomplete };
}
