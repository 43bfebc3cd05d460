import { dispatchQuery } from '~/services/base/dispatch-endpoint';
import { userTestResultsEndpoints } from '~/services/user-test-results/endpoints';
import type { TestingHistory } from '~/services/user-test-results/types';
import { setInitialTestResultsDates, type InitialTestResultsDates } from '~/store/slices/auth';
import type { AppDispatch } from '~/store/store';

/**
 * When the member's first results were shipped; those still to come are absent. Blood is tested once, while the gut of
 * whoever sent no sample at first is known by a retest.
 */
export function getInitialTestResultsDates(history?: TestingHistory): InitialTestResultsDates {
  const results = history?.test_results.find(({ testing_cycle }) => testing_cycle === 1)?.results;
  const ofGut = history?.test_results.find(({ results: { microbiome } }) => microbiome)?.results;
  return {
    bloodSugarShippedAt: results?.glucose?.results_shipped_at,
    bloodFatShippedAt: results?.tag?.results_shipped_at,
    microbiomeShippedAt: ofGut?.microbiome?.score?.results_shipped_at,
  };
}

/**
 * Brings the results that have come since, and unlocks them by their dates. Raises an error when the service can't tell;
 * the stored dates then stay.
 */
export async function reloadTestingHistory(dispatch: AppDispatch): Promise<void> {
  const { getTestingHistory } = userTestResultsEndpoints.endpoints;
  const request = getTestingHistory.initiate({ dummyData: false }, { forceRefetch: true });
  const history = await dispatchQuery(dispatch, request);
  dispatch(setInitialTestResultsDates(getInitialTestResultsDates(history)));
}
