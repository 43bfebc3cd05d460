import { calculateCurrentTestingCycleFromResults } from '~/domain/test-programme/tube-barcodes';
import { dispatchQuery } from '~/services/base/dispatch-endpoint';
import { testingCycleEndpoints } from '~/services/testing-cycle/endpoints';
import { userTestResultsEndpoints } from '~/services/user-test-results/endpoints';
import { useNetworkErrorMessage } from '~/shared/messages/use-message';
import { useAppDispatch } from '~/store/store';
import { useAppNavigation } from '~/utils/navigation';

import type { TaskScreenMode } from './task-screen-mode';

/**
 * Returns a function that opens the scanner for the tube of a sample. It first loads the data that shows
 * which tube is the right one. If this fails, it shows an error, and the member can try again.
 */
export function useOpenTubeScan() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { displayNetworkErrorMessage } = useNetworkErrorMessage();
  return async (route: 'GutHealthTestScan' | 'BloodTestTassoScan', initialMode: TaskScreenMode) => {
    const kits = testingCycleEndpoints.endpoints.getFullTestConfigurations.initiate();
    const results = userTestResultsEndpoints.endpoints.getTestingHistory.initiate({ dummyData: false });
    try {
      const [{ test_configurations }, { test_results }] = await Promise.all([
        dispatchQuery(dispatch, kits),
        dispatchQuery(dispatch, results),
      ]);
      // Only the first test takes blood with the device.
      const testingCycle =
        route === 'BloodTestTassoScan' ? 1 : calculateCurrentTestingCycleFromResults(test_results ?? []);
      const testConfigurations = test_configurations ?? [];
      navigation.navigate(route, { testingCycle, testConfigurations, initialMode });
    } catch {
      displayNetworkErrorMessage();
    }
  };
}
