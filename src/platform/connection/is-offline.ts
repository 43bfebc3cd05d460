import { getNetworkStateAsync } from 'expo-network';

/**
 * Whether the phone has no network connection at all. Doesn't check for internet access: some networks reach
 * our servers although the phone finds no internet there.
 */
export const isOffline = async (): Promise<boolean> => (await getNetworkStateAsync()).isConnected === false;
