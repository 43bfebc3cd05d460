import { addHours, startOfYesterday } from 'date-fns';

import { wearablesEndpoints } from '~/services/wearables/endpoints';
import { syncWearables } from '~/shared/health/sync-wearables';
import { createStore } from '~/store/store';
import { getLocalDateFromDate } from '~/utils/dates';

import { signInAs } from './open-app';

const hour = (hours: number) => addHours(startOfYesterday(), hours).toISOString();

const mockRecords = {
  SleepSession: [{ startTime: hour(23), endTime: hour(30.5) }],
  Steps: [{ startTime: hour(9), endTime: hour(10), count: 4321 }],
};

jest.mock('react-native-health-connect', () => ({
  SdkAvailabilityStatus: { SDK_AVAILABLE: 3 },
  getSdkStatus: async () => 3,
  initialize: async () => true,
  getGrantedPermissions: async () =>
    Object.keys(mockRecords).map((recordType) => ({ accessType: 'read', recordType })),
  readRecords: async (type: keyof typeof mockRecords) => ({ records: mockRecords[type] }),
}));

test('the steps that a phone has recorded reach the member’s wearable data', async () => {
  await signInAs('fiona');
  const { dispatch } = createStore();
  await dispatch(syncWearables());
  const { getWearableData } = wearablesEndpoints.endpoints;
  const calendarDate = getLocalDateFromDate(startOfYesterday());
  const kept = await dispatch(getWearableData.initiate({ calendarDate })).unwrap();
  expect(JSON.stringify(kept)).toContain('4321');
});
