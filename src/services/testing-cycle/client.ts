import { createServiceClient } from '~/services/base/create-service-client';

export const TestingCycleTagTypes = { testConfig: 'test-config' } as const;

export const testingCycleServiceApi = createServiceClient({
  reducerPath: 'testingCycleServiceApi',
  path: '/testingcycle-service',
  tagTypes: Object.values(TestingCycleTagTypes),
});
