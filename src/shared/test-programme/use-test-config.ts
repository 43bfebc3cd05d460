import { findTestsOfDay, type TestsOfDay } from '~/domain/test-programme/retests';
import { useGetLatestTestConfigQuery } from '~/services/testing-cycle/endpoints';
import { together } from '~/shared/lists/together';
import { useTestingHistory } from '~/shared/results/use-testing-history';

/**
 * Loads all tests of the member, and the results of earlier tests. Both are needed to know which retest can
 * begin.
 */
export const useTests = () => together({ planned: useGetLatestTestConfigQuery(), done: useTestingHistory() });

/**
 * Returns the member's tests as they are on this day. For components that are rendered once `useTests` has
 * loaded.
 */
export function useTestConfig(date: Date): TestsOfDay {
  const { data } = useGetLatestTestConfigQuery();
  const history = useTestingHistory().data;
  return findTestsOfDay(data?.test_configurations ?? [], history.test_results, date);
}
