import { createServiceClient } from '~/services/base/create-service-client';

export const foodCatalogueServiceApi = createServiceClient({
  reducerPath: 'foodCatalogueServiceApi',
  path: '/food-catalogue-service',
});
