import { settings } from '~/platform/settings';
import { createServiceClient } from '~/services/base/create-service-client';

export const companionTabServiceApi = createServiceClient({
  reducerPath: 'companiontabServiceApi',
  host: settings.unifiedHost,
  path: '/companiontab-service',
});
