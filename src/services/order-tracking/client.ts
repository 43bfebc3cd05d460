import { createApi, fetchBaseQuery } from '@reduxjs/toolkit/query/react';

import { settings } from '~/platform/settings';
import { basePrepareHeaders } from '~/services/base/headers';

export const orderTrackingApi = createApi({
  reducerPath: 'orderTrackingApi',
  baseQuery: fetchBaseQuery({
    baseUrl: `${settings.gatewayHost}/ordertracking-service/public/`,
    prepareHeaders: basePrepareHeaders,
  }),
  endpoints: () => ({}),
});
