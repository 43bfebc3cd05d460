import { getNetworkStateAsync } from 'expo-network';

/** Whether there is certainly no way to a server. Some networks lead there, though the phone finds no internet in them. */
export const isOffline = async (): Promise<boolean> => (await getNetworkStateAsync()).isConnected === false;
