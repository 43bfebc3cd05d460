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

/** Returns the data that decides how far the member is in the programme. For code outside of components. */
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

/** Like `selectMemberProgramme`, but for components. Also loads the tests and their results. */
export function useMemberProgramme(): MemberProgramme {
  useGetLatestTestConfigQuery(undefined, { selectFromResult: () => ({}) });
  useGetTestingHistoryQuery({ dummyData: false }, { selectFromResult: () => ({}) });
  return useAppSelector(selectMemberProgramme);
}
