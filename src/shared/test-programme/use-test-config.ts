import { findTestsOfDay, type TestsOfDay } from '~/domain/test-programme/retests';
import { useGetLatestTestConfigQuery } from '~/services/testing-cycle/endpoints';
import { useTestingHistory } from '~/shared/results/use-testing-history';

/** The retests of the member, as they stand on that day. */
export function useTestConfig(date: Date): TestsOfDay & { isLoading: boolean } {
  const { data, isLoading } = useGetLatestTestConfigQuery();
  const history = useTestingHistory().data;
  return {
    ...findTestsOfDay(data?.test_configurations ?? [], history.test_results, date),
    isLoading,
  };
}
