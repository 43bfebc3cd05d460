import { createApi, fetchBaseQuery } from '@reduxjs/toolkit/query/react';

import { settings } from '~/platform/settings';
import { registerServiceClient } from '~/services/base/service-registry';

/** Client for the content system. It loads files, and the records for `cms-content`. */
export const datoApi = createApi({
  reducerPath: 'datoApi',
  baseQuery: fetchBaseQuery({ baseUrl: `${settings.cmsHost}/assets/10000/` }),
  endpoints: () => ({}),
});
registerServiceClient(datoApi);
