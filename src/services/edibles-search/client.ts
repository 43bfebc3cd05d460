import { createServiceClient } from '~/services/base/create-service-client';

export const ediblesSearchApi = createServiceClient({
  reducerPath: 'ediblesSearchApi',
  path: '/search-service/',
  tagTypes: ['public-search-controller'],
});
