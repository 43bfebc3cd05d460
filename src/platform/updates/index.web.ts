// Browsers load the newest version of the app with the page, so there are no updates to install.

import type { RunningUpdate } from './index';

export const isUpdateAvailable = async (): Promise<boolean> => false;

export async function installUpdate(): Promise<void> {
  location.reload();
}

/** After this time, the member can press the button again. */
const CHECK_TIMEOUT_MS = 10_000;

/**
 * Whether the server has newer scripts than this page, which then can't load any more screens. Throws if the server
 * doesn't respond.
 */
export async function isPageOutdated(): Promise<boolean> {
  const signal = AbortSignal.timeout(CHECK_TIMEOUT_MS);
  const response = await fetch(location.href, { cache: 'no-store', signal });
  const page = new DOMParser().parseFromString(await response.text(), 'text/html');
  // Compares the code within the page as well. If only one screen has changed, only the names in this code differ.
  const own = new Set(Array.from(document.scripts, ({ outerHTML }) => outerHTML));
  return response.ok && Array.from(page.scripts).some(({ outerHTML }) => !own.has(outerHTML));
}

export const runningUpdate: RunningUpdate = {
  isEmergencyLaunch: false,
  isUsingEmbeddedAssets: false,
  isEmbeddedLaunch: false,
  channel: null,
  updateId: null,
  runtimeVersion: null,
};
