import { createServiceClient } from '~/services/base/create-service-client';

export const insightsServiceApi = createServiceClient({
  reducerPath: 'insightsServiceApi',
  path: '/insights-service',
  tagTypes: ['checkinV2'],
});
