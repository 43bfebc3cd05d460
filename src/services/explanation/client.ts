import { createServiceClient } from '~/services/base/create-service-client';

export const explanationServiceApi = createServiceClient({
  reducerPath: 'explanationServiceApi',
  path: '/explanation-service',
});
