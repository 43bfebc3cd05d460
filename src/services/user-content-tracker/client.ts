import { createServiceClient } from '~/services/base/create-service-client';

export const userContentTrackerServiceApi = createServiceClient({
  reducerPath: 'api',
  path: '/usercontenttracking-service/public',
});
