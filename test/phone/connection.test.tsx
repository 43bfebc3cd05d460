import { addNetworkStateListener, NetworkStateType } from 'expo-network';

import { onConnected } from '~/platform/connection/on-connected';

const { WIFI, CELLULAR, NONE } = NetworkStateType;

test('a phone notices a new network, but ignores changes of its signal', () => {
  const askAgain = jest.fn();
  onConnected(askAgain);
  const [tell] = jest.mocked(addNetworkStateListener).mock.calls[0]!;
  const timesAsked = [WIFI, WIFI, CELLULAR, CELLULAR, NONE, CELLULAR].map((type) => {
    tell({ type, isInternetReachable: type !== NONE });
    return askAgain.mock.calls.length;
  });
  expect(timesAsked).toEqual([1, 1, 2, 2, 2, 3]);
});
