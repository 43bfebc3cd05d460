import { isToday, startOfToday, subDays } from 'date-fns';

import { findBlockAndDay } from './block-days';
import { ContentBlock } from './content-blocks';
import { checkOverduePredicate, getTaskOverdueRule } from './overdue-rules';
import { ParticipantEventKey } from './participant-event-keys';
import { calculateRetestTasks, RetestTasksMap, stoolTasks } from './retests';
import { getValidEvents } from './valid-events';
import { anyOverdueRuleAndIncomplete, isTaskDone } from './task-completion';
import { canChangeMicrobiomeRetestStartDate, LAST_DAY_OF_SAMPLES } from './task-edit-rules';
import { getScheduledTaskKeys, type MemberProgramme } from './tasks-of-day';
import { MAX_OVERDUE_DAY, sortValueForDay, type TimelineSchedule } from './timeline';

type DayMap = Record<string, readonly string[]>;

const {
  RetestMicrobiomeSelectStartDate,
  SurveyCompleteAdvancedHealthAssessment,
  TaskDescribeYourDiet,
  TaskDoGutHealthTest,
  TaskRemoveBloodSugarSensor,
  TaskReturnBloodSample,
  TaskReturnStoolSample,
} = ParticipantEventKey;

/** Tasks of earlier blocks that are still listed as overdue in the block "102". */
const usefulForLonger = [
  TaskDescribeYourDiet,
  SurveyCompleteAdvancedHealthAssessment,
  TaskDoGutHealthTest,
  TaskReturnBloodSample,
  TaskReturnStoolSample,
];

/** Returns the tasks that can be overdue in a block, by its days. "101" and "102" include tasks of earlier blocks. */
function getDaysToCheck({ byBlockDay }: TimelineSchedule, block: ContentBlock): DayMap {
  const own = byBlockDay[block];
  if (block === ContentBlock.OneOTwo) return { 0: usefulForLonger, ...own };
  if (block !== ContentBlock.OneOOne) return own;
  const daysBefore = Object.entries(byBlockDay.test_day).map(([day, keys]) => [
    day === 'setup' || day === 'everyDay' ? day : Number(day) - 1,
    keys,
  ]);
  return { ...Object.fromEntries(daysBefore), ...own };
}

interface Late {
  programme: MemberProgramme;
  date: Date;
}

/** Returns the tasks of the day `today` whose deadline has passed, and the tasks of earlier days that weren't done. */
function checkKeysAgainstDay(days: DayMap, today: number, { programme, date }: Late): string[] {
  const { events } = programme;
  const validEvents = getValidEvents(programme, date);
  const retest = programme.findTests(date).activeTestConfig?.test_config_id;
  function isLate(key: string, day: number): boolean {
    const rule = getTaskOverdueRule(key);
    if (!rule || day > today) return false;
    const isOpen = anyOverdueRuleAndIncomplete(rule, key, validEvents, subDays(date, today - day), retest);
    return isOpen && (day < today || checkOverduePredicate(rule, events, []));
  }
  return Object.entries(days)
    .filter(([day]) => day !== 'everyDay')
    .sort(([one], [other]) => sortValueForDay(one) - sortValueForDay(other))
    .flatMap(([day, keys]) => keys.filter((key) => isLate(key, day === 'setup' ? 0 : Number(day))));
}

function getLateTasksOfBlock(late: Late): string[] {
  const { programme, date } = late;
  const { contentBlock, dayInBlock } = findBlockAndDay(programme, date);
  if (!programme.schedule || dayInBlock === null) return [];
  const isChecked =
    dayInBlock === MAX_OVERDUE_DAY ? date <= startOfToday() : dayInBlock < MAX_OVERDUE_DAY && isToday(date);
  if (!isChecked) return [];
  return checkKeysAgainstDay(getDaysToCheck(programme.schedule, contentBlock), dayInBlock, late);
}

/**
 * Returns what is left to do once the days of a retest are over. Members who have logged no sample choose
 * another date. All others finish the gut test.
 */
function getTasksOfPastRetest({ date, programme }: Late): string[] {
  const { events, findTests } = programme;
  const retest = findTests(date).begunTestConfig;
  if (!retest) return [];
  const isOpen = (key: string) => !isTaskDone(key, events, date, retest.test_config_id);
  // Some members send their stool sample without logging that they took it.
  if (!isOpen(TaskReturnStoolSample)) return [];
  if (canChangeMicrobiomeRetestStartDate(events, retest)) return [RetestMicrobiomeSelectStartDate];
  const samples = RetestTasksMap[retest.test_configuration_type]?.[4] ?? [];
  return samples.filter((key) => stoolTasks.includes(key) && isOpen(key));
}

function getLateTasksOfRetest(late: Late): string[] {
  const { date, programme } = late;
  if (!isToday(date)) return [];
  const { activeTestConfig, dayInTest } = programme.findTests(date);
  if (!activeTestConfig || dayInTest === null) return getTasksOfPastRetest(late);
  return checkKeysAgainstDay(RetestTasksMap[activeTestConfig.test_configuration_type] ?? {}, dayInTest, late);
}

/** Number of days from the test day to the last day on which the samples are asked for. */
export const DAYS_LISTED = LAST_DAY_OF_SAMPLES - 1;

/** Whether one of the `DAYS_LISTED` days before `date` asked for the task. */
export function wasAskedBefore(programme: MemberProgramme, key: string, date: Date): boolean {
  const daysBefore = Array.from({ length: DAYS_LISTED }, (_, index) => subDays(date, index + 1));
  return daysBefore.some((day) =>
    [
      ...getScheduledTaskKeys(programme.schedule, findBlockAndDay(programme, day)),
      ...calculateRetestTasks(day, programme.events, programme.findTests(day)),
    ].includes(key),
  );
}

/**
 * Lists the removal of a sensor as overdue for `DAYS_LISTED` days after the sensor's last day, in every
 * block.
 */
function getLateSensorRemoval({ programme, date }: Late): string[] {
  const isOff = isTaskDone(TaskRemoveBloodSugarSensor, programme.events, date);
  const isLate = !isOff && isToday(date) && wasAskedBefore(programme, TaskRemoveBloodSugarSensor, date);
  return isLate ? [TaskRemoveBloodSugarSensor] : [];
}

export function getOverdueTaskKeys(programme: MemberProgramme, date: Date): string[] {
  const late = { programme, date };
  return [...getLateTasksOfBlock(late), ...getLateSensorRemoval(late), ...getLateTasksOfRetest(late)];
}
