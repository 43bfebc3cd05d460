// The browser takes the newest scripts each time that the page loads.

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
