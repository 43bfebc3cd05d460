import { createServiceClient } from '~/services/base/create-service-client';

export const userpreferencesServiceApi = createServiceClient({
  reducerPath: 'userpreferencesServiceApi',
  path: '/userpreferences-service',
});
