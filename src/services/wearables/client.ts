import { createServiceClient } from '~/services/base/create-service-client';

export const wearablesServiceApi = createServiceClient({
  reducerPath: 'wearablesServiceApi',
  path: '/wearables-service',
  tagTypes: ['wearable-day'],
});
