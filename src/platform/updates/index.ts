import * as Updates from 'expo-updates';

/** Whether newer scripts of the app wait on the server. Builds without over-the-air updates have none. */
export const isUpdateAvailable = async (): Promise<boolean> =>
  Updates.isEnabled && (await Updates.checkForUpdateAsync()).isAvailable;

/**
 * Downloads the update, and starts the app with it. Where it was withdrawn meanwhile the app starts anew as well, and asks
 * for it no more.
 */
export async function installUpdate(): Promise<void> {
  await Updates.fetchUpdateAsync();
  await Updates.reloadAsync();
}

/** Where the scripts that run came from. */
export const runningUpdate: RunningUpdate = {
  isEmergencyLaunch: Updates.isEmergencyLaunch,
  isUsingEmbeddedAssets: Updates.isUsingEmbeddedAssets,
  isEmbeddedLaunch: Updates.isEmbeddedLaunch,
  channel: Updates.channel,
  updateId: Updates.updateId,
  runtimeVersion: Updates.runtimeVersion,
};

export interface RunningUpdate {
  /** The newest scripts didn't start, so older ones did. */
  isEmergencyLaunch: boolean;
  isUsingEmbeddedAssets: boolean;
  isEmbeddedLaunch: boolean;
  channel: string | null;
  updateId: string | null;
  runtimeVersion: string | null;
}
