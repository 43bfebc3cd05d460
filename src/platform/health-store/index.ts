import type { HealthStore } from './types';

/** The phone's own health store can't be read yet: it counts as missing, as on phones without one. */
export const healthStore: HealthStore = {
  isAvailable: async () => false,
  getGranted: async () => [],
  requestAccess: async () => undefined,
  readRecords: async () => ({ records: [] }),
};
