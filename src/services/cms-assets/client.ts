import { createApi, fetchBaseQuery } from '@reduxjs/toolkit/query/react';

import { settings } from '~/platform/settings';
import { joinStore } from '~/services/base/service-registry';

/** The content system: its files, and the records that cms-content asks for. */
export const datoApi = createApi({
  reducerPath: 'datoApi',
  baseQuery: fetchBaseQuery({ baseUrl: `${settings.cmsHost}/assets/10000/` }),
  endpoints: () => ({}),
});
joinStore(datoApi);
