import { createServiceClient } from '~/services/base/create-service-client';

export const testingCycleServiceApi = createServiceClient({
  reducerPath: 'testingCycleServiceApi',
  path: '/testingcycle-service',
});
