import { DSColumn, DSGrid, DSScreen, DSTopNavigation } from 'design-system';
import { parseISO } from 'date-fns';
import { useEffect, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';

import { appVersion, executionEnvironment, expoRuntimeVersion } from '~/platform/app-info';
import { showAlert } from '~/platform/dialogs';
import { runningUpdate } from '~/platform/updates';
import {
  checkForNativeUpdate,
  checkForOTAUpdate,
  fetchMinUpdateData,
} from '~/shared/app-updates/app-updates';
import {
  checkForForcedOTAUpdate,
  checkForNativeForcedUpdate,
  semVerFromString,
} from '~/shared/app-updates/versions';
import { commitTime, currentBuildDate, ManifestRevisionId, otaCreatedAt } from '~/utils/build-info';
import { useAppNavigation } from '~/utils/navigation';

import { LabelledValue } from '../LabelledValue';

/**
 * Shows the results of the checks for updates, and the values that they depend on. Doesn't update anything.
 */
export function DevExpoUpdateLogsScreen() {
  const navigation = useAppNavigation();
  const checks = useUpdateChecks();
  const lines: [label: string, value: unknown][] = [
    ['min update date', checks?.minUpdateDate],
    ['current build date', currentBuildDate],
    ['ota created at', otaCreatedAt],
    ['commit date', commitTime],
    ['is OTA update available', checks?.isOTAAvailable],
    ['is native update available', checks?.isNativeAvailable],
    ['should show force OTA update modal', checks?.isOTAForced],
    ['should show force native update modal', checks?.isNativeForced],
    ['Platform OS', 'android'],
    ['Platform Version', Platform.Version],
    ['Platform conts', JSON.stringify(Platform.constants)],
    ['Hermes', 'HermesInternal' in globalThis],
    ['isEmergencyLaunch', runningUpdate.isEmergencyLaunch],
    ['isUsingEmbeddedAssets', runningUpdate.isUsingEmbeddedAssets],
    ['isEmbeddedLaunch', runningUpdate.isEmbeddedLaunch],
    ['channel', runningUpdate.channel],
    ['Platform UpdateId', runningUpdate.updateId],
    ['Release channel', runningUpdate.channel],
    ['appVersion', runningUpdate.runtimeVersion],
    ['Expo runtime version', expoRuntimeVersion],
    ['revision', ManifestRevisionId],
    ['executionEnvironment', executionEnvironment ?? 'N/A'],
    ['Update channel', runningUpdate.channel],
  ];
  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      stickyHeader={<DSTopNavigation colorVariant="transparent" back={navigation.goBack} />}
    >
      <DSColumn style={styles.lines}>
        {lines.map(([label, value]) => (
          <LabelledValue key={label} label={`${label}: `} value={String(value ?? null)} />
        ))}
      </DSColumn>
    </DSScreen>
  );
}

type UpdateChecks = Awaited<ReturnType<typeof checkUpdates>>;

/** Returns `undefined` until all checks have finished, or if one of them fails. */
function useUpdateChecks(): UpdateChecks | undefined {
  const [checks, setChecks] = useState<UpdateChecks>();
  useEffect(() => {
    let isOpen = true;
    const tell = (error: unknown) => {
      // `JSON.stringify` leaves out these fields of an error unless they are listed.
      const cause = JSON.stringify(error, ['name', 'message']);
      if (isOpen) showAlert({ title: `Error fetching update logs, error: ${cause}` });
    };
    checkUpdates().then(setChecks, tell);
    return () => {
      isOpen = false;
    };
  }, []);
  return checks;
}

async function checkUpdates() {
  const isOTAAvailable = await checkForOTAUpdate();
  const isNativeAvailable = await checkForNativeUpdate();
  const versions = await fetchMinUpdateData();
  const minUpdateDate = parseISO(versions.minUpdateDate);
  const minimum = semVerFromString(versions.minNativeVersion ?? '');
  const installed = semVerFromString(appVersion);
  return {
    isOTAAvailable,
    isNativeAvailable,
    minUpdateDate,
    isOTAForced: checkForForcedOTAUpdate(minUpdateDate, currentBuildDate),
    isNativeForced: Boolean(minimum && installed && checkForNativeForcedUpdate(minimum, installed)),
  };
}

const styles = StyleSheet.create({ lines: { gap: DSGrid[8] } });
