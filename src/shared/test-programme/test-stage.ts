import type { LoggedMeal } from '~/domain/set-meals/logged-set-meals';
import { findTestStage, getTestDate, isPutOff, type TestStage } from '~/domain/test-programme/test-day';
import { useGetMealsForDateQuery } from '~/services/journal/endpoints';
import type { RootState } from '~/store/root-reducer';
import { useStudyStartDate } from '~/store/slices/auth-selectors';
import { useSameDate } from '~/utils/use-same-date';

import { selectMemberProgramme, useMemberProgramme } from './member-programme';
import { selectHasCgmSensor, useHasCgmSensor } from './use-has-cgm-sensor';

export const selectTestStage = (state: RootState, meals: readonly LoggedMeal[]): TestStage =>
  findTestStage({ programme: selectMemberProgramme(state), hasSensor: selectHasCgmSensor(state), meals });

/**
 * Returns the meals of the test day, or of today if it isn't the test day. `undefined` until they have
 * loaded.
 */
export const useMealsOfTest = () =>
  useGetMealsForDateQuery(useSameDate(getTestDate(useStudyStartDate()))).data;

/** Returns the stage of today's test. Until the meals have loaded, it is `under-way`. */
export function useTestStage(): TestStage {
  const programme = useMemberProgramme();
  const hasSensor = useHasCgmSensor();
  const meals = useMealsOfTest();
  return meals ? findTestStage({ programme, hasSensor, meals }) : 'under-way';
}

export const useIsTestPutOff = (): boolean => isPutOff(useTestStage());
