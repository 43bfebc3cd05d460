import { addNetworkStateListener } from 'expo-network';

/** Calls back whenever the phone finds a network. */
export function onConnected(callback: () => void): () => void {
  const subscription = addNetworkStateListener(({ isInternetReachable }) => {
    if (isInternetReachable) callback();
  });
  return () => subscription.remove();
}
