import { addNetworkStateListener } from 'expo-network';

/**
 * Calls `callback` when the phone gets internet access or changes to another type of network. Compares the
 * states, because the phone reports changes in the signal, too.
 */
export function onConnected(callback: () => void): () => void {
  let known: string | undefined;
  const subscription = addNetworkStateListener(({ isInternetReachable, type }) => {
    const found = isInternetReachable ? type : undefined;
    const isNew = found !== undefined && found !== known;
    known = found;
    if (isNew) callback();
  });
  return () => subscription.remove();
}
