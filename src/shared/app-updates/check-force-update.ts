import { isValid, parseISO } from 'date-fns';

import { appVersion } from '~/platform/app-info';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { openAppModal } from '~/shared/app-modal/AppModalProvider';
import { currentBuildDate } from '~/utils/build-info';

import { checkForNativeUpdate, checkForOTAUpdate, fetchMinUpdateData } from './app-updates';
import { checkForForcedOTAUpdate, checkForNativeForcedUpdate, semVerFromString } from './versions';

function isNativeVersionTooOld(minNativeVersion: string | undefined): boolean {
  if (!minNativeVersion || !appVersion) return false;
  const minimum = semVerFromString(minNativeVersion);
  const installed = semVerFromString(appVersion);
  if (minimum && installed) return checkForNativeForcedUpdate(minimum, installed);
  sentryService.captureException({
    title: 'Updates Error',
    message: 'Issue parsing semver from version strings',
    extra: { minNativeVersion, currentVersion: appVersion },
  });
  return false;
}

function isBuildTooOld(minUpdateDate: string): boolean {
  const minimum = parseISO(minUpdateDate);
  if (!isValid(minimum)) throw new Error(`Invalid date format: ${minUpdateDate}`);
  return checkForForcedOTAUpdate(minimum, currentBuildDate);
}

async function findForcedUpdate(considersStore: boolean) {
  const canUpdateFromStore = considersStore && (await checkForNativeUpdate());
  const versions = canUpdateFromStore ? await fetchMinUpdateData() : undefined;
  if (versions && isNativeVersionTooOld(versions.minNativeVersion)) return 'native';
  if (!(await checkForOTAUpdate())) return undefined;
  const { minUpdateDate } = versions ?? (await fetchMinUpdateData());
  return isBuildTooOld(minUpdateDate) ? 'OTA' : undefined;
}

/**
 * If the installed version is too old and an update is available, opens a modal that can't be closed. Without
 * `considersStore`, only checks for over-the-air updates.
 */
export async function checkForceUpdate({ considersStore }: { considersStore: boolean }): Promise<void> {
  try {
    const updateType = await findForcedUpdate(considersStore);
    if (updateType) openAppModal({ type: 'FORCE_UPDATE', modalContent: { updateType } });
  } catch (cause) {
    sentryService.captureException({
      title: 'Updates Error',
      message: 'Issue checking if user should force update',
      cause,
    });
  }
}
