import { skipToken } from '@reduxjs/toolkit/query';
import { startOfToday } from 'date-fns';
import { useMemo } from 'react';

import { findDaysToCatchUp, moveLateTests, type StudyTests } from '~/domain/test-programme/late-tests';
import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { findEvent, type ParticipantEvent } from '~/domain/test-programme/participant-events';
import { getSensorReadyTime } from '~/domain/test-programme/sensor';
import { dispatchQuery } from '~/services/base/dispatch-endpoint';
import { journalApi, useGetMealsForDateRangeQuery } from '~/services/journal/endpoints';
import { taskApi, useGetBloodSpotCardsQuery } from '~/services/monolith/blood-spot-cards';
import { selectPrimaryStudy, usePrimaryStudy } from '~/store/slices/auth-selectors';
import { ParticipantEventSelectors } from '~/store/slices/journal';
import type { AppThunk } from '~/store/store';
import { useSameDate } from '~/utils/use-same-date';

import { useParticipantEvents } from '../use-participant-events';

const noTests: StudyTests = {};

/** When the blood-sugar sensor that the member has put on will be ready, or was. */
export function findSensorReadyTime(events: readonly ParticipantEvent[]): Date | undefined {
  const sensorApplied = findEvent(events, ParticipantEventKey.TaskApplyBloodSugarSensor);
  return sensorApplied && getSensorReadyTime(sensorApplied);
}

/** The test meals and blood tests of the member's study, each on the day on which it is due by now. */
export function useStudyTests(): StudyTests {
  const tests = usePrimaryStudy() ?? noTests;
  const today = useSameDate(startOfToday());
  const days = useMemo(() => findDaysToCatchUp(tests, today), [tests, today]);
  const { data: meals } = useGetMealsForDateRangeQuery(days ?? skipToken);
  const { data: cards } = useGetBloodSpotCardsQuery(days ? undefined : skipToken);
  const { completedEvents } = useParticipantEvents();
  return useMemo(() => {
    if (!meals || !cards) return tests;
    return moveLateTests(tests, { meals, cards, sensorReadyAt: findSensorReadyTime(completedEvents) }, today);
  }, [tests, meals, cards, completedEvents, today]);
}

/** The same for code outside the screens. */
export const loadStudyTests = (): AppThunk<Promise<StudyTests>> => async (dispatch, getState) => {
  const tests = selectPrimaryStudy(getState()) ?? noTests;
  const days = findDaysToCatchUp(tests);
  if (!days) return tests;
  const [meals, cards] = await Promise.all([
    dispatchQuery(dispatch, journalApi.endpoints.getMealsForDateRange.initiate(days)),
    dispatchQuery(dispatch, taskApi.endpoints.getBloodSpotCards.initiate()),
  ]);
  const sensorReadyAt = findSensorReadyTime(ParticipantEventSelectors.selectAll(getState()));
  return moveLateTests(tests, { meals, cards, sensorReadyAt });
};
