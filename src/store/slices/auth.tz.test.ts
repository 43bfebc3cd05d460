import { configureStore } from '@reduxjs/toolkit';
import { runInThisContext } from 'node:vm';

import type { MemberProfile } from '~/domain/test-programme/member';
import type { Study } from '~/domain/test-programme/study';
import { clearCrashReports, getCrashReports } from '~/platform/crash-reports/reports';

import { authSlice, setInitialTestResultsDates, setStudy, setUser } from './auth';
import {
  selectDaysSincePlanDate,
  selectDaysSinceStudyStarted,
  selectHasPlanStarted,
  selectIsGreaterThanXDaysPastStudyDate,
  selectMetabolicResultsShippedAt,
  selectName,
  selectResultsShippedAtDateUTRS,
  selectShouldShowFoodScores,
  selectStudyStartDate,
  selectUserAge,
} from './auth-selectors';

const study: Study = { study: 'PRODUCT1', cohort: 'UJ', country: 'GB', start_at: '2025-03-01' };

const profile: MemberProfile = {
  username: 'paula',
  user_type: 'product',
  app_access_status: 'Allow',
  studies: [study],
};

function openStore(changes: Partial<MemberProfile> = {}) {
  const store = configureStore({ reducer: { auth: authSlice.reducer } });
  store.dispatch(setUser({ ...profile, ...changes }));
  return store;
}

const withStart = (start_at: string) => openStore({ studies: [{ ...study, start_at }] }).getState();

afterEach(() => jest.useRealTimers());

it('keeps only the primary study, and its cohort only for members of `PRODUCT1_P3`', () => {
  const store = openStore({ studies: [study, { ...study, country: 'US' }] });
  expect(store.getState().auth.user?.studies).toEqual([{ ...study, cohort: 'NS' }]);

  store.dispatch(setStudy({ ...study, study: 'PRODUCT1_P3' }));
  expect(store.getState().auth.user?.studies[0].cohort).toBe('UJ');

  expect(() => store.dispatch(setUser({ ...profile, studies: [] }))).toThrow('no study');
  expect(store.getState().auth.user?.username).toBe('paula');
});

it('counts the same days after a flight to another time zone', () => {
  // In tests, `process` is a copy. Changing its time zone has no effect on dates.
  const flyTo = (zone?: string) =>
    runInThisContext(zone ? `process.env.TZ = ${JSON.stringify(zone)}` : 'delete process.env.TZ');
  const readToday = () => {
    const state = openStore({ plans: [{ start_date: '2025-03-02' }] }).getState();
    const today = new Date(2025, 2, 2);
    return [selectDaysSinceStudyStarted(state, today), selectDaysSincePlanDate(state, today)];
  };
  try {
    for (const zone of ['Europe/London', 'America/New_York', 'Asia/Tokyo']) {
      flyTo(zone);
      expect(readToday()).toEqual([1, 1]);
    }
  } finally {
    flyTo(process.env.TZ);
  }
});

it('counts study days from the day after the start, without a day 0', () => {
  // The clocks change on the day after the second date in Europe, and after the third in America.
  for (const [month, day] of [
    [2, 1],
    [2, 29],
    [2, 8],
  ] as const) {
    const start = `2025-0${month + 1}-${String(day).padStart(2, '0')}`;
    const state = withStart(start);
    const dayNumber = (offset: number, hour: number) =>
      selectDaysSinceStudyStarted(state, new Date(2025, month, day + offset, hour, 59));
    expect([dayNumber(0, 23), dayNumber(1, 0), dayNumber(1, 23), dayNumber(2, 0), dayNumber(30, 12)]).toEqual(
      [-1, 1, 1, 2, 30],
    );
  }
});

it('uses the current day at each call', () => {
  const state = openStore({ plans: [{ start_date: '2025-03-02' }] }).getState();
  const onDay = (day: number, hour: number) => {
    jest.useFakeTimers({ now: new Date(2025, 2, day, hour) });
    return [selectHasPlanStarted(state), selectIsGreaterThanXDaysPastStudyDate(state, 1)];
  };
  expect([onDay(1, 23), onDay(2, 0), onDay(3, 0)]).toEqual([
    [false, false],
    [true, false],
    [true, true],
  ]);
});

it('treats the year 9999 and unreadable texts as no date, and reports the latter once', () => {
  clearCrashReports();
  for (const start of ['9999-01-01', 'soon', 'soon']) {
    const state = withStart(start);
    expect(selectStudyStartDate(state)).toBeNull();
    expect(selectIsGreaterThanXDaysPastStudyDate(state, -100)).toBe(false);
    expect(selectDaysSincePlanDate(state, new Date())).toBeNull();
  }
  expect(getCrashReports().map((report) => report.title)).toEqual(['Date Conversion Error']);
});

it('takes the dates of results from the testing cycle, or from the profile for testers', () => {
  const member = openStore();
  const shipped = () => {
    const state = member.getState();
    return [
      selectMetabolicResultsShippedAt(state),
      selectResultsShippedAtDateUTRS(state),
      selectShouldShowFoodScores(state),
    ];
  };
  member.dispatch(setInitialTestResultsDates({ bloodSugarShippedAt: 'sugar', microbiomeShippedAt: 'gut' }));
  expect(shipped()).toEqual([undefined, undefined, false]);
  member.dispatch(setInitialTestResultsDates({ bloodSugarShippedAt: 'sugar', bloodFatShippedAt: 'fat' }));
  expect(shipped()).toEqual(['sugar', undefined, true]);

  const tester = openStore({ user_type: 'tester', results_shipped_at: 'all' }).getState();
  expect([selectMetabolicResultsShippedAt(tester), selectResultsShippedAtDateUTRS(tester)]).toEqual([
    'all',
    'all',
  ]);
});

it('returns the name and the age', () => {
  jest.useFakeTimers({ now: new Date(2025, 3, 12) });
  const of = (changes: Partial<MemberProfile>) => {
    const state = openStore(changes).getState();
    return [selectName(state), selectUserAge(state)];
  };
  expect(of({ first_name: 'Paula', last_name: 'Sample', date_of_birth: '1985-04-12' })).toEqual([
    'Paula Sample',
    40,
  ]);
  expect(of({ first_name: 'Paula', date_of_birth: '1985-04-13' })).toEqual(['Paula', 39]);
  expect(of({ last_name: 'Sample' })).toEqual([undefined, -1]);
});
