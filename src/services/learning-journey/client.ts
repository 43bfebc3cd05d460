import { settings } from '~/platform/settings';
import { createServiceClient } from '~/services/base/create-service-client';

export const learningjourneyServiceApi = createServiceClient({
  reducerPath: 'learningjourneyServiceApi',
  host: settings.unifiedHost,
  path: '/learningjourney-service',
});
