import { createServiceClient } from '~/services/base/create-service-client';

export const formsServiceApi = createServiceClient({
  reducerPath: 'formsServiceApi',
  path: '/forms-service/',
});
