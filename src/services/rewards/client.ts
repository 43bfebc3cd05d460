import { createServiceClient } from '~/services/base/create-service-client';

export const rewardsServiceApi = createServiceClient({
  reducerPath: 'rewardsServiceApi',
  path: '/rewards-service',
});
