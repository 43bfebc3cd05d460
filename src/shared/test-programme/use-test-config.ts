import { findTestsOfDay, type TestsOfDay } from '~/domain/test-programme/retests';
import { useGetLatestTestConfigQuery } from '~/services/testing-cycle/endpoints';
import { together } from '~/shared/lists/together';
import { useTestingHistory } from '~/shared/results/use-testing-history';

/** All tests of the member. Only with the results of earlier ones is it known which of them runs or may begin. */
export const useTests = () => together({ planned: useGetLatestTestConfigQuery(), done: useTestingHistory() });

/** The retests of the member as they stand on that day, for screens that are drawn once `useTests` has answered. */
export function useTestConfig(date: Date): TestsOfDay {
  const { data } = useGetLatestTestConfigQuery();
  const history = useTestingHistory().data;
  return findTestsOfDay(data?.test_configurations ?? [], history.test_results, date);
}
