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

const getMicrobiomeScore = (result: TestResult | undefined) => result?.results.microbiome?.score?.score;

export const useNumberOfTestingCycles = (): number => useTestResults().length;

export const useGetTestResultsFromTestingCycle = (testingCycle: number): TestResult | undefined =>
  useTestResults().find((result) => result.testing_cycle === testingCycle);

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

export const useMicrobiomeScoreFromTestingCycle = (testingCycle: number): number | undefined =>
  getMicrobiomeScore(useGetTestResultsFromTestingCycle(testingCycle));

/** Also when the score has stayed the same. */
export function useScoreDecreasedInLatestTestingCycle(): boolean {
  const [before, latest] = useTestResults().slice(-2);
  return latest !== undefined && (getMicrobiomeScore(latest) ?? 0) <= (getMicrobiomeScore(before) ?? 0);
}

/** The foods that help and harm the member's gut, by testing cycle. */
export const useGetGutBoostersSuppressorsFromEveryTestingCycle = () =>
  new Map(
    useTestResults().map(({ testing_cycle, results: { microbiome } }) => [
      testing_cycle,
      { boosters: microbiome?.boosters ?? [], suppressors: microbiome?.suppressors ?? [] },
    ]),
  );
