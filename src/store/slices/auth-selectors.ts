import { createSelector } from '@reduxjs/toolkit';
import { addDays, differenceInYears } from 'date-fns';
import { useSelector } from 'react-redux';

import { UserType } from '~/domain/test-programme/member';
import { getDayNumber, isRealStartDate } from '~/domain/test-programme/programme-days';
import { BloodTestType, BoxSetMealType } from '~/domain/test-programme/study';
import { getDateFromLocalDate, isLocalDateString, newDateWithArgs } from '~/utils/dates';

import type { AuthState } from './auth';

interface State {
  auth: AuthState;
}

export const selectProfile = (state: State) => state.auth.user;
export const selectAppAccessStatus = (state: State) => selectProfile(state)?.app_access_status;
export const selectUsername = (state: State) => selectProfile(state)?.username;
export const selectUserType = (state: State) => selectProfile(state)?.user_type;
export const selectIsTestUser = (state: State) => selectUserType(state) === UserType.TesterUserType;
export const selectUserSexAtBirth = (state: State) => selectProfile(state)?.sex;
export const selectFirstName = (state: State) => selectProfile(state)?.first_name;

export function selectName(state: State): string | undefined {
  const { first_name, last_name } = selectProfile(state) ?? {};
  return first_name && last_name ? `${first_name} ${last_name}` : first_name;
}

/** Returns the age in whole years, or -1 if the date of birth isn't known. */
export function selectUserAge(state: State): number {
  const born = selectProfile(state)?.date_of_birth;
  return born && isLocalDateString(born) ? differenceInYears(new Date(), getDateFromLocalDate(born)) : -1;
}

/**
 * Returns `undefined` for a text that can't be read, which `newDateWithArgs` reports. Also returns
 * `undefined` for the year 9999, which means "not chosen yet".
 */
function readStartDate(text: string | null | undefined): Date | undefined {
  if (!text) return undefined;
  try {
    const date = newDateWithArgs(text);
    return isRealStartDate(date) ? date : undefined;
  } catch {
    return undefined;
  }
}

/** An input for date selectors. They calculate local days again when the phone's time zone changes. */
const readOffset = () => new Date().getTimezoneOffset();

export const selectPlanStartDate = createSelector(
  [(state: State) => selectProfile(state)?.plans?.[0]?.start_date, readOffset],
  readStartDate,
);

/** Returns the plan day of a date. The first day is 1, and the day before it is -1. */
export function selectDaysSincePlanDate(state: State, date: Date): number | null {
  const start = selectPlanStartDate(state);
  return start ? getDayNumber(start, date) : null;
}

export const selectHasPlanStarted = (state: State) => (selectDaysSincePlanDate(state, new Date()) ?? -1) > 0;

export const selectPrimaryStudy = (state: State) => selectProfile(state)?.studies[0];
export const selectStudyCountry = (state: State) => selectPrimaryStudy(state)?.country;
export const selectStudyBarcode = (state: State) => selectPrimaryStudy(state)?.barcode ?? null;
export const selectCgmSensorType = (state: State) => selectPrimaryStudy(state)?.cgm_sensor_type;
export const selectStudyStartDateString = (state: State) => selectPrimaryStudy(state)?.start_at;

/** The main test day, which is the day after the study's `start_at`. */
export const selectStudyStartDate = createSelector([selectStudyStartDateString, readOffset], (text) => {
  const date = readStartDate(text);
  return date ? addDays(date, 1) : null;
});

/** Returns the study day of a date. The first day is 1, and the day before it is -1. */
export function selectDaysSinceStudyStarted(state: State, date: Date): number | null {
  const start = selectStudyStartDate(state);
  return start ? getDayNumber(start, date) : null;
}

export function selectIsGreaterThanXDaysPastStudyDate(state: State, days: number): boolean {
  const today = selectDaysSinceStudyStarted(state, new Date());
  return today !== null && today > days;
}

export const selectBloodTests = (state: State) => selectPrimaryStudy(state)?.blood_tests ?? null;

const hasBloodTest = (state: State, type: BloodTestType) =>
  selectBloodTests(state)?.some((test) => test.blood_test_type === type) ?? false;

export const selectHasTassoDevice = (state: State) => hasBloodTest(state, BloodTestType.TASSO);
export const selectHasNightingGaleBloodTest = (state: State) =>
  hasBloodTest(state, BloodTestType.NIGHTINGALE);
export const selectIsCookiesSetMeal = (state: State) =>
  selectPrimaryStudy(state)?.set_meal_type === BoxSetMealType.ONE_DAY_COOKIES;

export const selectMicrobiomeResultsShippedAt = (state: State) =>
  selectIsTestUser(state)
    ? selectProfile(state)?.results_shipped_at
    : state.auth.initialTestResultsDates.microbiomeShippedAt;

/** Metabolic results include blood fat and blood sugar, so both must have been shipped. */
export function selectMetabolicResultsShippedAt(state: State): string | undefined {
  if (selectIsTestUser(state)) return selectProfile(state)?.results_shipped_at;
  const { bloodFatShippedAt, bloodSugarShippedAt } = state.auth.initialTestResultsDates;
  return bloodFatShippedAt ? bloodSugarShippedAt : undefined;
}

/** Returns `selectMetabolicResultsShippedAt` as a date, or `undefined` if it can't be read. */
export const selectMetabolicResultsDate = createSelector(
  [selectMetabolicResultsShippedAt, readOffset],
  readStartDate,
);

/** Returns `undefined` until all results have been shipped. */
export const selectResultsShippedAtDateUTRS = (state: State) =>
  selectMetabolicResultsShippedAt(state) ? selectMicrobiomeResultsShippedAt(state) : undefined;

export const selectShouldShowFoodScores = (state: State) => Boolean(selectMetabolicResultsShippedAt(state));

export const useProfile = () => useSelector(selectProfile);
export const usePrimaryStudy = () => useSelector(selectPrimaryStudy);
export const useStudyCountry = () => useSelector(selectStudyCountry);
export const useStudyStartDate = () => useSelector(selectStudyStartDate);
export const useDaysSinceStudyStarted = (date: Date) =>
  useSelector((state: State) => selectDaysSinceStudyStarted(state, date));
