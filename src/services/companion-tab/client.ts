import { settings } from '~/platform/settings';
import { createServiceClient } from '~/services/base/create-service-client';

export const companionApiTagTypes = { companionComponents: 'companion-components' } as const;

export const companionTabServiceApi = createServiceClient({
  reducerPath: 'companiontabServiceApi',
  host: settings.unifiedHost,
  path: '/companiontab-service',
  tagTypes: Object.values(companionApiTagTypes),
});
