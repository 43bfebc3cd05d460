import { differenceInCalendarDays, differenceInDays } from 'date-fns';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import type { ParticipantEvent } from '~/domain/test-programme/participant-events';
import { RETESTS_TYPES } from '~/services/testing-cycle/retest-types';
import type { NpsState, NpsType } from '~/store/slices/nps';
import { newDateWithArgs } from '~/utils/dates';

interface SurveyFacts {
  recorded: NpsState;
  studyStartedAt?: string;
  activeTest?: { test_config_id: string; test_configuration_type: string };
  /** Newest first. */
  events: readonly ParticipantEvent[];
  now: Date;
}

const daysSince = (moment: string, now: Date) => differenceInDays(now, newDateWithArgs(moment));

const isBetween = (days: number, first: number, last: number) => days >= first && days <= last;

function hasReturnedRetest({ activeTest, events, now }: SurveyFacts): boolean {
  if (!activeTest || !(RETESTS_TYPES as readonly string[]).includes(activeTest.test_configuration_type))
    return false;
  const returned = events.find(
    ({ event_type, test_configuration_id }) =>
      event_type === ParticipantEventKey.TaskReturnStoolSample &&
      test_configuration_id === activeTest.test_config_id,
  );
  return returned !== undefined && differenceInCalendarDays(now, returned.measured_at) >= 1;
}

/**
 * Returns the survey to offer now. Each one has its time in the programme, and is offered until it is
 * answered.
 */
export function findDueSurvey(facts: SurveyFacts): NpsType | undefined {
  const { recorded, studyStartedAt, now } = facts;
  if (studyStartedAt && isBetween(daysSince(studyStartedAt, now), 7, 14) && !recorded.recordedPostTestNPS)
    return 'PostTestNps';
  if (!recorded.recordedPostGutRetestNPS && hasReturnedRetest(facts)) return 'PostGutRetestNps';
  if (!recorded.logInAfterResultsDate) return undefined;

  const days = daysSince(recorded.logInAfterResultsDate, now);
  if (isBetween(days, 7, 14) && !recorded.recordedPostInsightsNPS) return 'PostInsightsNps';
  if (isBetween(days, 29, 36) && !recorded.recordedMatureNps) return 'MatureNps';
  if (isBetween(days, 78, 85) && !recorded.recordedPostPlanNPS) return 'PostPlanNps';
  return undefined;
}
