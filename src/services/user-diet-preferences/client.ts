import { createServiceClient } from '~/services/base/create-service-client';

export const userDietPreferencesApi = createServiceClient({
  reducerPath: 'userDietPreferencesApi',
  path: '/user-diet-preferences-service',
});
