import { createSelector } from '@reduxjs/toolkit';
import { startOfDay } from 'date-fns';

import { findTestsOfDay } from '~/domain/test-programme/retests';
import type { MemberProgramme } from '~/domain/test-programme/tasks-of-day';
import { testingCycleEndpoints, useGetLatestTestConfigQuery } from '~/services/testing-cycle/endpoints';
import { useGetTestingHistoryQuery, userTestResultsEndpoints } from '~/services/user-test-results/endpoints';
import type { RootState } from '~/store/root-reducer';
import {
  selectMetabolicResultsDate,
  selectPlanStartDate,
  selectStudyStartDate,
} from '~/store/slices/auth-selectors';
import { ParticipantEventSelectors } from '~/store/slices/journal';
import { useAppSelector } from '~/store/store';

const selectTests = testingCycleEndpoints.endpoints.getLatestTestConfig.select();
const selectHistory = userTestResultsEndpoints.endpoints.getTestingHistory.select({ dummyData: false });

/** Where the member stands in the programme, for code outside the screens. */
export const selectMemberProgramme = createSelector(
  [
    ParticipantEventSelectors.selectAll,
    (state: RootState) => state.content.timelineSchedule,
    selectStudyStartDate,
    selectPlanStartDate,
    selectMetabolicResultsDate,
    (state: RootState) => selectTests(state).data,
    (state: RootState) => selectHistory(state).data,
  ],
  (events, schedule, studyStart, planStart, resultsDate, tests, history): MemberProgramme => ({
    events,
    schedule,
    studyStart,
    planStart,
    resultsDay: resultsDate && startOfDay(resultsDate),
    findTests: (day = new Date()) =>
      findTestsOfDay(tests?.test_configurations ?? [], history?.test_results ?? [], day),
  }),
);

/** The same for a screen, which sees to it that the tests and their results are loaded. */
export function useMemberProgramme(): MemberProgramme {
  useGetLatestTestConfigQuery(undefined, { selectFromResult: () => ({}) });
  useGetTestingHistoryQuery({ dummyData: false }, { selectFromResult: () => ({}) });
  return useAppSelector(selectMemberProgramme);
}
