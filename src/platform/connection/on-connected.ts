import { addNetworkStateListener } from 'expo-network';

/** Calls back whenever the phone finds a network, or another one. It also tells of every change in the signal. */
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
