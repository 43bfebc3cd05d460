import { createApi, fetchBaseQuery } from '@reduxjs/toolkit/query/react';

import { settings } from '~/platform/settings';
import { registerServiceClient } from '~/services/base/service-registry';

export const incidentIOApi = createApi({
  reducerPath: 'incidentIOApi',
  baseQuery: fetchBaseQuery({ baseUrl: settings.statusPageHost }),
  endpoints: () => ({}),
});
registerServiceClient(incidentIOApi);
