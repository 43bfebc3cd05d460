import { useGetTestingHistoryQuery } from '~/services/user-test-results/endpoints';
import type { TestingHistory, TestResult } from '~/services/user-test-results/types';

/** Used until the history has loaded, so that no screen has to check for `undefined`. */
export const emptyTestingHistory: TestingHistory = { test_results: [] };

/** Loads the results of all the member's tests, oldest first. */
export function useTestingHistory() {
  const query = useGetTestingHistoryQuery({ dummyData: false });
  return { ...query, data: query.data ?? emptyTestingHistory };
}

const useTestResults = () => useTestingHistory().data.test_results;

/**
 * Returns the tests with gut results. The first one is a retest if the member sent no sample for the first
 * test.
 */
export const useGutTests = (): TestResult[] => useTestResults().filter(({ results }) => results.microbiome);

const getMicrobiomeScore = (result: TestResult | undefined) => result?.results.microbiome?.score?.score;

/** `cycle` is 1 for the first test. */
export const useMicrobiomeScoreFromTestingCycle = (cycle: number): number | undefined =>
  getMicrobiomeScore(useTestResults().find(({ testing_cycle }) => testing_cycle === cycle));

export const useNumberOfTestingCycles = (): number => useTestResults().length;

/** Returns the scores of the latest test. A score is `undefined` if the test didn't measure it. */
export function useGetLatestScores() {
  const { data, error } = useTestingHistory();
  const latest = data.test_results.at(-1);
  return {
    bloodSugar: latest?.results.glucose?.score,
    bloodFat: latest?.results.tag?.score,
    microbiome: getMicrobiomeScore(latest),
    error,
  };
}

/** Whether the gut score is lower than in the test before, or the same. */
export function useScoreDecreasedInLatestTestingCycle(): boolean {
  const [before, latest] = useGutTests().slice(-2);
  return latest !== undefined && (getMicrobiomeScore(latest) ?? 0) <= (getMicrobiomeScore(before) ?? 0);
}
