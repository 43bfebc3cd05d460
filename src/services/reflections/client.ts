import { createServiceClient } from '~/services/base/create-service-client';

export const reflectionsApi = createServiceClient({
  reducerPath: 'reflectionsApi',
  path: '/reflections-service/',
});
