import type { Food } from '~/domain/meal/food';
import { withoutNulls } from '~/services/base/without-nulls';

import { userTestResultsApi } from './client';
import type { GutBoostersAndSuppressors, TestingHistory, TestResult } from './types';

const SEVEN_DAYS_S = 604_800;

/**
 * Sorts the test cycles, and adds missing lists to gut results. Keeps `null` for a whole result, which means
 * that the cycle has none of that kind.
 */
export const transformTestingHistory = ({
  test_results,
}: {
  test_results?: TestResult[] | null;
}): TestingHistory => ({
  test_results: (test_results ?? [])
    .map(({ results, ...test }) => {
      const microbiome = results.microbiome && { ...emptyGutResults, ...withoutNulls(results.microbiome) };
      return { ...test, results: { ...results, microbiome } };
    })
    .sort((one, other) => one.testing_cycle - other.testing_cycle),
});

const emptyGutResults = { good_gut_bugs: [], bad_gut_bugs: [], boosters: [], suppressors: [] };

const bestFirst = (foods: Food[]) => [...foods].sort((one, other) => (other.score ?? 0) - (one.score ?? 0));

export const transformBoostersAndSuppressors = ({
  gut_boosters,
  gut_suppressors,
}: GutBoostersAndSuppressors): GutBoostersAndSuppressors => ({
  gut_boosters: bestFirst(gut_boosters),
  gut_suppressors: bestFirst(gut_suppressors),
});

export const userTestResultsEndpoints = userTestResultsApi.injectEndpoints({
  endpoints: (build) => ({
    getTestingHistory: build.query<
      TestingHistory,
      { dummyData: boolean },
      { test_results?: TestResult[] | null }
    >({
      query: ({ dummyData }) => (dummyData ? '/results/me?dummyUser=ReTesting' : '/results/me'),
      transformResponse: transformTestingHistory,
      keepUnusedDataFor: SEVEN_DAYS_S,
    }),
    getFoodBrowseGutBoostersSuppressors: build.query<GutBoostersAndSuppressors, void>({
      query: () => '/results/me/boosters-suppressors',
      transformResponse: transformBoostersAndSuppressors,
      keepUnusedDataFor: SEVEN_DAYS_S,
    }),
  }),
});

export const {
  useGetTestingHistoryQuery,
  useLazyGetTestingHistoryQuery,
  useGetFoodBrowseGutBoostersSuppressorsQuery,
} = userTestResultsEndpoints;
