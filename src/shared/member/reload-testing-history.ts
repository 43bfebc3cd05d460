import { dispatchQuery } from '~/services/base/dispatch-endpoint';
import { userTestResultsEndpoints } from '~/services/user-test-results/endpoints';
import type { TestingHistory } from '~/services/user-test-results/types';
import { setInitialTestResultsDates, type InitialTestResultsDates } from '~/store/slices/auth';
import type { AppDispatch } from '~/store/store';

/**
 * Returns when the member's first results were shipped. A date is missing until the results are ready.
 *
 * The gut results may come from a retest, if the member sent no sample at first.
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
 * Loads the member's test results, and saves the dates that unlock them in the app. Rejects if the request
 * fails, and keeps the saved dates.
 */
export async function reloadTestingHistory(dispatch: AppDispatch): Promise<void> {
  const { getTestingHistory } = userTestResultsEndpoints.endpoints;
  const request = getTestingHistory.initiate({ dummyData: false }, { forceRefetch: true });
  const history = await dispatchQuery(dispatch, request);
  dispatch(setInitialTestResultsDates(getInitialTestResultsDates(history)));
}
