import { createApi, fetchBaseQuery } from '@reduxjs/toolkit/query/react';

import { settings } from '~/platform/settings';
import { basePrepareHeaders } from '~/services/base/headers';
import { joinStore } from '~/services/base/service-registry';

export const orderTrackingApi = createApi({
  reducerPath: 'orderTrackingApi',
  baseQuery: fetchBaseQuery({
    baseUrl: `${settings.gatewayHost}/ordertracking-service/public/`,
    prepareHeaders: basePrepareHeaders,
  }),
  endpoints: () => ({}),
});
joinStore(orderTrackingApi);
