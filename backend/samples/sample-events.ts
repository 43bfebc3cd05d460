import { ParticipantEventKey as Key } from '~/domain/test-programme/participant-event-keys';
import { RetestTasksMap } from '~/domain/test-programme/retests';

import type { Database } from '../kept/database.ts';
import { participantEvents, type ParticipantEvent } from '../kept/participant-events.ts';
import { retestStarts } from '../kept/retest-starts.ts';
import { addDays } from '../rules/days.ts';
import { GUT_RESULTS_AFTER_DAYS } from '../rules/test-programme/first-results.ts';
import {
  dayOfStudy,
  hasSensor,
  NO_TEST_DAY,
  resultsDueOn,
  type Study,
} from '../rules/test-programme/study.ts';
import { boxBarcodeOf, configIdOf, kitOf } from '../rules/test-programme/testing-cycles.ts';

const lastsLonger = ({ sensor }: Study) => sensor === 'LIBRE_2_PLUS';
const eatsMuffins = ({ setMealType }: Study) => setMealType !== 'ONE_DAY_COOKIES';
const hasTasso = ({ bloodTests }: Study) => bloodTests.includes('TASSO');

/** The events that members usually log on each study day. `who` limits them to some members. */
const STEPS: { day: number; events: string[]; who?: (study: Study) => boolean }[] = [
  { day: -1, events: [Key.TaskApplyBloodSugarSensor, Key.TaskCheckBloodSugarSensor], who: hasSensor },
  { day: -1, events: ['DEFROST_MEAL'], who: eatsMuffins },
  { day: -1, events: [Key.TaskHydrateBeforeTestDay], who: hasTasso },
  { day: 1, events: [Key.TaskTestBloodSugarSensor], who: hasSensor },
  { day: 1, events: [Key.TaskPrepareForBloodTestTasso], who: hasTasso },
  { day: 1, events: [Key.TaskDoGutHealthTest, Key.TaskReturnBloodSample, Key.TaskReturnStoolSample] },
  { day: 1, events: [Key.TaskTimeGutTransitTime], who: (study) => !eatsMuffins(study) },
  { day: 2, events: [Key.LogGutTransitTime, Key.TaskDescribeYourDiet] },
  { day: 2, events: [Key.SurveyCompleteAdvancedHealthAssessment] },
  {
    day: 14,
    events: [Key.TaskRemoveBloodSugarSensor],
    who: (study) => hasSensor(study) && !lastsLonger(study),
  },
  {
    day: 15,
    events: [Key.TaskRemoveBloodSugarSensor],
    who: (study) => hasSensor(study) && lastsLonger(study),
  },
];

/**
 * Adds the events that a member with a kit has usually logged by yesterday. If `events` is given, adds only
 * those.
 */
export function addSampleEvents(
  database: Database,
  username: string,
  study: Study,
  today: string,
  events?: readonly string[],
): void {
  const add = (event: string, day: string) =>
    addEvent(database, username, event, day, {
      value: event === Key.BoxScanned ? boxBarcodeOf(kitOf(username, 1)) : undefined,
    });

  const hasTestDay = study.startAt !== NO_TEST_DAY;
  const soon = addDays(today, -1);
  const before = addDays(hasTestDay ? study.startAt : today, -7);
  const atHome = before < soon ? before : soon;
  if (events) {
    for (const event of events) add(event, atHome);
    return;
  }
  add(Key.OnboardingVideo, atHome);
  add(Key.BoxScanned, atHome);
  if (!hasTestDay) return;
  for (const event of [Key.TaskSelectStartDate, Key.TaskCompleteHealthAssessment]) add(event, atHome);
  if (eatsMuffins(study)) add('SETUP_FREEZE_MEALS', atHome);
  for (const { day, events: due, who } of STEPS) {
    const date = dayOfStudy(study, day);
    if (date < today && (who?.(study) ?? true)) for (const event of due) add(event, date);
  }
  const resultsDay = resultsDueOn(study) ?? today;
  const gutResultsDay = addDays(resultsDay, GUT_RESULTS_AFTER_DAYS);
  if (resultsDay < today) add(Key.ViewYourMetabolicResults, resultsDay);
  if (gutResultsDay < today) add(Key.ViewYourMicrobiomeResults, gutResultsDay);
}

/** Adds a second test that began on `startAt`. If its days are over, the member has done all its tasks. */
export function addSampleRetest(
  database: Database,
  username: string,
  { retestKit }: Study,
  { startAt, today }: { startAt: string; today: string },
): void {
  const test_configuration_id = configIdOf(username, 2);
  const add = (event: string, day: string) =>
    addEvent(database, username, event, day, { test_configuration_id });

  retestStarts(database).save({ id: test_configuration_id, username, startAt });
  for (const event of [Key.RetestScanned, Key.RetestMicrobiomeSelectStartDate])
    add(event, addDays(startAt, -5));
  const { setup: _, ...days } = RetestTasksMap[retestKit ?? 'GUT_RETEST_KIT']!;
  const tasks = Object.entries(days).map(([day, events]) => ({ day: addDays(startAt, +day - 1), events }));
  if (tasks.every(({ day }) => day < today))
    for (const { day, events } of tasks) for (const event of events) add(event, day);
}

function addEvent(
  database: Database,
  username: string,
  event_type: string,
  day: string,
  more: Partial<Pick<ParticipantEvent, 'value' | 'test_configuration_id'>>,
): void {
  const measured_at = `${day}T09:00:00.000Z`;
  participantEvents(database).save({
    id: [username, event_type, more.test_configuration_id].filter(Boolean).join('-'),
    username,
    event_type,
    level: 0,
    measured_at,
    measured_at_tz: 'UTC',
    test_configuration_id: null,
    created_at: measured_at,
    ...more,
  });
}
