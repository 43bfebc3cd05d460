import { useGetTestingHistoryQuery } from '~/services/user-test-results/endpoints';
import type { TestingHistory, TestResult } from '~/services/user-test-results/types';

/** Stands in until the history has come, so that no screen needs to ask whether it is there. */
export const emptyTestingHistory: TestingHistory = { test_results: [] };

/** The results of all tests of the member, the oldest first. */
export function useTestingHistory() {
  const query = useGetTestingHistoryQuery({ dummyData: false });
  return { ...query, data: query.data ?? emptyTestingHistory };
}

const useTestResults = () => useTestingHistory().data.test_results;

/** Those that found out something about the gut: whoever sent no sample at first begins with a retest. */
export const useGutTests = (): TestResult[] => useTestResults().filter(({ results }) => results.microbiome);

const getMicrobiomeScore = (result: TestResult | undefined) => result?.results.microbiome?.score?.score;

/** The first test is cycle 1. */
export const useMicrobiomeScoreFromTestingCycle = (cycle: number): number | undefined =>
  getMicrobiomeScore(useTestResults().find(({ testing_cycle }) => testing_cycle === cycle));

export const useNumberOfTestingCycles = (): number => useTestResults().length;

/** What the latest test has found; of what it didn't look for, nothing. */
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

/** Also when the score has stayed the same. */
export function useScoreDecreasedInLatestTestingCycle(): boolean {
  const [before, latest] = useGutTests().slice(-2);
  return latest !== undefined && (getMicrobiomeScore(latest) ?? 0) <= (getMicrobiomeScore(before) ?? 0);
}
