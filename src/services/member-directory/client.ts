import { createServiceClient } from '~/services/base/create-service-client';

export const memberDirectoryApi = createServiceClient({
  reducerPath: 'memberDirectoryApi',
  path: '/member-directory',
  tagTypes: ['memberDetails'],
});
