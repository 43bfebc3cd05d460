import { createServiceClient } from '~/services/base/create-service-client';

export const planningApi = createServiceClient({
  reducerPath: 'planningApi',
  path: '/recipe-service/public/',
});
