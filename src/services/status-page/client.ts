import { createApi, fetchBaseQuery } from '@reduxjs/toolkit/query/react';

import { settings } from '~/platform/settings';

export const incidentIOApi = createApi({
  reducerPath: 'incidentIOApi',
  baseQuery: fetchBaseQuery({ baseUrl: settings.statusPageHost }),
  endpoints: () => ({}),
});
