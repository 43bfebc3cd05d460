// Browsers load the newest version of the app with the page, so there are no updates to install.

import type { RunningUpdate } from './index';

export const isUpdateAvailable = async (): Promise<boolean> => false;

export async function installUpdate(): Promise<void> {
  location.reload();
}

export const runningUpdate: RunningUpdate = {
  isEmergencyLaunch: false,
  isUsingEmbeddedAssets: false,
  isEmbeddedLaunch: false,
  channel: null,
  updateId: null,
  runtimeVersion: null,
};
