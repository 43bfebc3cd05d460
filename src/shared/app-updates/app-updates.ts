import { appVersion } from '~/platform/app-info';
import { getStoreVersion } from '~/platform/app-store';
import { openWithPhone } from '~/platform/browser/open-with-phone';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { settings } from '~/platform/settings';
import { installUpdate, isUpdateAvailable } from '~/platform/updates';
import { UpgradeUrl } from '~/utils/external-urls';

import { compareSemVer, semVerFromString } from './versions';

/** The oldest versions that may still run. */
export interface MinUpdateData {
  minNativeVersion?: string;
  minUpdateDate: string;
}

export async function fetchMinUpdateData(): Promise<MinUpdateData> {
  try {
    const response = await fetch(settings.minVersionsAddress);
    if (!response.ok) throw new Error(`HTTP error! status: ${response.status}`);
    return (await response.json()) as MinUpdateData;
  } catch (cause) {
    sentryService.captureException({
      title: 'Updates Error',
      message: 'Could not fetch min date from GCS bucket',
      cause,
    });
    throw cause;
  }
}

async function isNewerInStore(): Promise<boolean> {
  const offered = semVerFromString(await getStoreVersion());
  const installed = semVerFromString(appVersion);
  return offered !== undefined && installed !== undefined && compareSemVer(offered, installed) > 0;
}

/** Whether the store has a newer version. False if the check fails. */
export const checkForNativeUpdate = (): Promise<boolean> =>
  isNewerInStore().catch((cause: unknown) => {
    sentryService.captureException({
      title: 'Updates Error',
      message: 'Could not check for native updates',
      cause,
    });
    return false;
  });

/** Whether an over-the-air update is available. False if the check fails. */
export const checkForOTAUpdate = (): Promise<boolean> =>
  isUpdateAvailable().catch((cause: unknown) => {
    sentryService.captureException({
      title: 'Updates Error',
      message: 'Could not check for OTA updates',
      cause,
    });
    return false;
  });

/** Opens the app's page in the store. */
export const fetchNativeUpdate = (onError?: () => void): Promise<void> =>
  openWithPhone(UpgradeUrl).catch((cause: unknown) => {
    sentryService.captureException({
      title: 'UserSettings Error',
      message: 'Could not fetch native update',
      cause,
    });
    onError?.();
  });

/** Downloads the over-the-air update and restarts the app with it. */
export const fetchOtaUpdate = (onError?: () => void): Promise<void> =>
  installUpdate().catch((cause: unknown) => {
    sentryService.captureException({
      title: 'UserSettings Error',
      message: 'Could not fetch OTA update',
      cause,
    });
    onError?.();
  });
