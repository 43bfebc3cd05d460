import { createApi, fetchBaseQuery } from '@reduxjs/toolkit/query/react';

import { settings } from '~/platform/settings';

export const datoApi = createApi({
  reducerPath: 'datoApi',
  baseQuery: fetchBaseQuery({ baseUrl: `${settings.cmsHost}/assets` }),
  endpoints: () => ({}),
});
