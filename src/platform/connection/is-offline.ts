import { getNetworkStateAsync } from 'expo-network';

/** Whether there is certainly no way to a server. */
export const isOffline = async (): Promise<boolean> =>
  (await getNetworkStateAsync()).isInternetReachable === false;
