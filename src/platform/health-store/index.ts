import {
  getGrantedPermissions,
  getSdkStatus,
  initialize,
  readRecords,
  requestPermission,
  SdkAvailabilityStatus,
} from 'react-native-health-connect';

import type { HealthRecords, HealthRecordType, HealthStore } from './types';

/**
 * Reads data from Health Connect, which is part of newer phones, a separate app on others, and missing on
 * some.
 */
export const healthStore: HealthStore = {
  isAvailable: async () =>
    (await getSdkStatus()) === SdkAvailabilityStatus.SDK_AVAILABLE && (await initialize()),

  async getGranted() {
    const granted = await getGrantedPermissions();
    return TYPES.filter((type) =>
      granted.some(({ accessType, recordType }) => accessType === 'read' && recordType === type),
    );
  },

  async requestAccess(types) {
    await requestPermission(types.map((recordType) => ({ accessType: 'read', recordType })));
  },

  readRecords: (type, span, pageToken) =>
    readPage(type, { timeRangeFilter: { operator: 'between', ...span }, pageToken }),
};

const TYPES: readonly HealthRecordType[] = ['SleepSession', 'Steps'];

/** `readRecords`, cast to accept a generic record type, which its own types don't allow. */
const readPage = readRecords as <Type extends HealthRecordType>(
  type: Type,
  options: Parameters<typeof readRecords>[1],
) => Promise<{ records: HealthRecords[Type][]; pageToken?: string }>;
