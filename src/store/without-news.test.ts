import { waitFor } from '@testing-library/react';
import { startBackend } from 'test/backend';

import { userTestResultsEndpoints } from '~/services/user-test-results/endpoints';

test('a request for cached data doesn’t notify any screens', async () => {
  const { store } = await startBackend('rosa');
  const ask = () =>
    store.dispatch(userTestResultsEndpoints.endpoints.getTestingHistory.initiate({ dummyData: false }));
  const listener = jest.fn();
  store.subscribe(listener);
  const first = ask();
  await first;
  await waitFor(() => expect(listener).toHaveBeenCalled());
  listener.mockClear();

  const second = ask();
  await second;
  first.unsubscribe();
  second.unsubscribe();
  expect(listener).not.toHaveBeenCalled();
});
